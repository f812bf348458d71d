import { fetchExpiredListing } from '@/app/api/users';
import { usePagedList } from '@/app/components/lists';

export const useMyExpiredListings = (enabled: boolean) =>
  usePagedList({
    queryKey: ['fetchExpiredListing'],
    notLoaded: 'listings_not_loaded',
    fetchPage: (from: number = 0) => fetchExpiredListing({ from }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
    enabled,
  });
