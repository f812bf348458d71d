import { createListParser, parseString } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';

const KEY = defineStorageKey('RECENT_SEARCHES', createListParser(parseString), []);

export const fetchRecentSearches = () => getFromStorage(KEY);

export async function addToRecentSearches(number: string) {
  await setInStorage(KEY, [...new Set([...(await fetchRecentSearches()), number])]);
}

export const clearRecentSearches = () => setInStorage(KEY, []);
