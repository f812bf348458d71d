import { useRef, useState } from 'react';
import { fetchExpiredListing } from '@/app/api/users';
import { usePagedList } from '@/app/components/lists';

/** Call `onRestore` when the user has restored a listing of this list. */
export function useMyExpiredListings(enabled: boolean) {
  // Restored listings stay in the list until it is reloaded, but the server no longer counts them. Without
  // this number, the next page would skip as many others.
  const restoredCount = useRef(0);
  const [onRestore] = useState(() => () => {
    restoredCount.current++;
  });

  const list = usePagedList({
    queryKey: ['fetchExpiredListing'],
    notLoaded: 'listings_not_loaded',
    fetchPage: (loadedCount: number = 0) => {
      if (!loadedCount) restoredCount.current = 0;
      return fetchExpiredListing({ from: loadedCount - restoredCount.current });
    },
    listKey: 'listings',
    idKey: 'id',
    // The number of loaded rows, not the offset. If a whole page was restored meanwhile, the offset would be the
    // same as before, and `usePagedList` would end the list.
    nextCursor: ({ total }, { rows }) => (total > rows - restoredCount.current ? rows : undefined),
    enabled,
  });
  return { ...list, onRestore };
}
