import { aNumber, listOf, recordWith } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import type { Listing } from '@/app/domain';

export type RecentCall = Listing & { last_call: number; calling_times: number };

const KEY = storageKey(
  'RECENT_CALLS',
  listOf(recordWith<RecentCall>({ id: aNumber, last_call: aNumber, calling_times: aNumber })),
  [],
);
const MOST = 50;

export const getRecentCalls = () => getFromStorage(KEY);
export const removeRecentCalls = () => setInStorage(KEY, []);

/** An entry keeps the listing as it was at its first call. */
export function withCall(calls: RecentCall[], listing: Listing, now: number): RecentCall[] {
  const known = calls.find(({ id }) => id === listing.id);
  const call = known
    ? { ...known, last_call: now, calling_times: known.calling_times + 1 }
    : { ...listing, last_call: now, calling_times: 1 };
  return [call, ...calls.filter((other) => other !== known)]
    .sort((a, b) => b.last_call - a.last_call)
    .slice(0, MOST);
}

export async function addToRecentCalls(listing: Listing) {
  try {
    await setInStorage(KEY, withCall(await getRecentCalls(), listing, Date.now()));
  } catch {
    // A call must not fail over its own history.
  }
}
