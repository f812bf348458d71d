import House from 'lucide-react-native/icons/house';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnReturn } from '@/app/components';
import { ListingSkeletons, ListingSummary } from '@/app/components/listing';
import { ListNotice, PagedList, type PagedRows } from '@/app/components/lists';
import type { ElasticListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { ProgressBar } from '@/ui-kit';
import { ListingFilters, type Tab } from './ListingFilters';
import { useMyExpiredListings } from './useMyExpiredListings';
import { type MyListingType, useMyListings } from './useMyListings';

interface MyListingsProps {
  /** Makes the list a choice: a press hands the listing over in place of opening it. */
  onListingPress?: (listing: ElasticListing) => void;
}

export function MyListings({ onListingPress }: MyListingsProps) {
  const [tab, setTab] = useState<Tab>('active');
  const [type, setType] = useState<MyListingType>();
  const isExpired = tab === 'expired';
  const active = useMyListings({ type, enabled: !isExpired });
  const expired = useMyExpiredListings(isExpired);
  const list: PagedRows<ElasticListing> = isExpired ? expired : active.list;
  // A listing opened from here may have been changed or closed.
  useOnReturn(list.refresh);

  const nothing = isExpired ? 'error_no_expired_ads' : 'error_no_ads_for_you';
  const { rows } = list;
  const renderRow = useCallback(
    (listing: ElasticListing) => (
      <View style={isExpired && styles.expired}>
        <ListingSummary
          listing={listing}
          single
          listings={rows}
          expired={isExpired}
          showDistance={false}
          onSelect={onListingPress}
        />
      </View>
    ),
    [rows, isExpired, onListingPress],
  );

  return (
    <View style={styles.screen}>
      <View style={styles.progress}>{list.request.isFetching && <ProgressBar indeterminate />}</View>
      <PagedList
        list={list}
        renderRow={renderRow}
        ListHeaderComponent={
          <ListingFilters
            tab={tab}
            setTab={setTab}
            type={type}
            setType={setType}
            totalSale={active.totalSale}
            totalRent={active.totalRent}
          />
        }
        placeholder={<ListingSkeletons />}
        empty={<ListNotice icon={House} title={strings(nothing)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  progress: { height: 3 },
  expired: { opacity: 0.5 },
});
