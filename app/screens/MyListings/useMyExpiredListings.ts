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
    fetchPage: (from: number = 0) => {
      if (!from) restoredCount.current = 0;
      return fetchExpiredListing({ from });
    },
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => {
      const from = rows - restoredCount.current;
      return total > from ? from : undefined;
    },
    enabled,
  });
  return { ...list, onRestore };
}
