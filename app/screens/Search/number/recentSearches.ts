import { getFromStorage, setInStorage } from '@/app/core/storage';

const KEY = 'RECENT_SEARCHES';

export const fetchRecentSearches = async () => (await getFromStorage<string[]>(KEY)) ?? [];

export async function addToRecentSearches(number: string) {
  await setInStorage(KEY, [...new Set([...(await fetchRecentSearches()), number])]);
}

export const clearRecentSearches = () => setInStorage(KEY, []);
