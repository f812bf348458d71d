import { aText, listOf } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';

const KEY = storageKey('RECENT_SEARCHES', listOf(aText), []);

export const fetchRecentSearches = () => getFromStorage(KEY);

export async function addToRecentSearches(number: string) {
  await setInStorage(KEY, [...new Set([...(await fetchRecentSearches()), number])]);
}

export const clearRecentSearches = () => setInStorage(KEY, []);
