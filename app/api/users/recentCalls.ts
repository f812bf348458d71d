import { createListParser, createObjectParser, parseNumber } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import type { Listing } from '@/app/domain';

export type RecentCall = Listing & { last_call: number; calling_times: number };

const KEY = defineStorageKey(
  'RECENT_CALLS',
  createListParser(
    createObjectParser<RecentCall>({ id: parseNumber, last_call: parseNumber, calling_times: parseNumber }),
  ),
  [],
);
const MAX_CALLS = 50;

export const getRecentCalls = () => getFromStorage(KEY);
export const removeRecentCalls = () => setInStorage(KEY, []);

/**
 * Adds a phone call to the list, with the newest call first. If the list already contains the listing, only
 * the time and the number of calls change. The other data stay as they were at the first call.
 */
export function addCallToList(calls: RecentCall[], listing: Listing, now: number): RecentCall[] {
  const previousCall = calls.find(({ id }) => id === listing.id);
  const call = previousCall
    ? { ...previousCall, last_call: now, calling_times: previousCall.calling_times + 1 }
    : { ...listing, last_call: now, calling_times: 1 };
  return [call, ...calls.filter((call) => call !== previousCall)]
    .sort((a, b) => b.last_call - a.last_call)
    .slice(0, MAX_CALLS);
}

export async function addToRecentCalls(listing: Listing) {
  try {
    await setInStorage(KEY, addCallToList(await getRecentCalls(), listing, Date.now()));
  } catch {
    // Does nothing: the phone call must go on even if it can't be added to the history.
  }
}
