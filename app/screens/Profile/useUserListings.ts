import { fetchUserListing } from '@/app/api/listing';
import { usePagedListings } from '@/app/components/listing';

export function useUserListings(userId: number) {
  return usePagedListings({
    queryKey: ['fetchUserListing', userId],
    fetchPage: (offset?: number) => fetchUserListing({ userId, offset }),
    nextCursor: ({ total }, loaded) => ((total ?? 0) > loaded ? loaded : undefined),
  });
}
