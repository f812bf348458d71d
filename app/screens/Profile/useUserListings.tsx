import House from 'lucide-react-native/icons/house';
import { fetchUserListing } from '@/app/api/listing';
import { useListingListProps } from '@/app/components/listing';
import { EmptyStateNotice, type PagedListProps, usePagedList } from '@/app/components/lists';
import type { ElasticListing } from '@/app/domain';
import { useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import type { ListingKind } from './useListingCounts';

export function useUserListings(userId: number, kind?: ListingKind): PagedListProps<ElasticListing> {
  const list = usePagedList({
    queryKey: ['fetchUserListing', userId, kind],
    notLoaded: 'listings_not_loaded',
    fetchPage: (offset?: number) => fetchUserListing({ userId, offset, categoryFilter: kind }),
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ total }, { rows }) => (total > rows ? rows : undefined),
  });
  const { currentLocation } = useCurrentLocation();
  return {
    ...useListingListProps(list, { position: currentLocation }),
    empty: <EmptyStateNotice icon={House} title={strings('error_no_ads_for_user')} />,
  };
}
