import House from 'lucide-react-native/icons/house';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnReturnToScreen } from '@/app/components';
import { ListingSkeletons, ListingSummary } from '@/app/components/listing';
import { EmptyStateNotice, PagedList, type PagedRows } from '@/app/components/lists';
import type { ElasticListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { ProgressBar } from '@/ui-kit';
import { MyListingFilters, type Tab } from './MyListingFilters';
import { useMyExpiredListings } from './useMyExpiredListings';
import { type MyListingType, useMyListings } from './useMyListings';

interface MyListingsProps {
  /** If set, a press on a listing calls this function instead of opening the listing. */
  onListingPress?: (listing: ElasticListing) => void;
}

export function MyListings({ onListingPress }: MyListingsProps) {
  const [tab, setTab] = useState<Tab>('active');
  const [type, setType] = useState<MyListingType>();
  const isExpired = tab === 'expired';
  const active = useMyListings({ type, enabled: !isExpired });
  const expired = useMyExpiredListings(isExpired);
  const list: PagedRows<ElasticListing> = isExpired ? expired : active.list;
  // Reloads the list when the user returns, because an opened listing may have been changed or closed.
  useOnReturnToScreen(list.refresh);

  const emptyTitle = isExpired ? 'error_no_expired_ads' : 'error_no_ads_for_you';
  const { rows } = list;
  const { onRestore } = expired;
  const renderRow = useCallback(
    (listing: ElasticListing) => (
      <View style={isExpired && styles.expired}>
        <ListingSummary
          listing={listing}
          single
          listings={rows}
          expired={isExpired}
          onRestore={onRestore}
          showDistance={false}
          onSelect={onListingPress}
        />
      </View>
    ),
    [rows, isExpired, onRestore, onListingPress],
  );

  return (
    <View style={styles.screen}>
      <View style={styles.progress}>{list.request.isFetching && <ProgressBar indeterminate />}</View>
      <PagedList
        list={list}
        renderRow={renderRow}
        ListHeaderComponent={
          <MyListingFilters
            tab={tab}
            setTab={setTab}
            type={type}
            setType={setType}
            totalSale={active.totalSale}
            totalRent={active.totalRent}
          />
        }
        placeholder={<ListingSkeletons />}
        empty={<EmptyStateNotice icon={House} title={strings(emptyTitle)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  progress: { height: 3 },
  expired: { opacity: 0.5 },
});
