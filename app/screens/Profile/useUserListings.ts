import { fetchUserListing } from '@/app/api/listing';
import { usePagedListings } from '@/app/components/listing';
import type { ListingKind } from './useListingCounts';

export function useUserListings(userId: number, kind?: ListingKind) {
  return usePagedListings({
    queryKey: ['fetchUserListing', userId, kind],
    fetchPage: (offset?: number) => fetchUserListing({ userId, offset, categoryFilter: kind }),
    nextCursor: ({ total }, loaded) => ((total ?? 0) > loaded ? loaded : undefined),
  });
}
