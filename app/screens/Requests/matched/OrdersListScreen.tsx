import SearchX from 'lucide-react-native/icons/search-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { useListingListProps } from '@/app/components/listing';
import { EmptyStateNotice, PagedList } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import type { ListingSource } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup, TarvikTag } from '@/ui-kit';
import { choices, useFetchOrderList } from './useFetchOrderList';

const sources: (ListingSource | undefined)[] = [
  undefined,
  'direct_from_owners',
  'unverified_owner',
  'verified_owner',
];

export function OrdersListScreen() {
  const request = useAppRoute<'OrdersListScreen'>().params;
  const [listingTypes, setListingTypes] = useState(request.listingTypes);
  const { sort, setSort, listing } = useFetchOrderList({ ...request, listingTypes });

  const controls = (
    <View style={styles.controls}>
      <TarvikButtonsGroup
        items={choices.map(({ label, value }) => ({ label: strings(label), value }))}
        value={sort.value}
        onChangeSelection={({ value }) =>
          setSort(choices.find((choice) => choice.value === value) ?? choices[0])
        }
      />
      <View style={styles.sources}>
        {sources.map((source) => (
          <TarvikTag
            key={source ?? 'all'}
            size="small"
            type={source === listingTypes ? 'fill' : 'outline'}
            shadow="none"
            title={strings(source ?? 'all')}
            isSelected={source === listingTypes}
            onChangeToggle={() => setListingTypes(source)}
          />
        ))}
      </View>
    </View>
  );
  return (
    <AppLayout headerText={strings('matched_listings')} backgroundColor={colors.GRAY_01}>
      <PagedList
        {...useListingListProps(listing)}
        ListHeaderComponent={controls}
        empty={<EmptyStateNotice icon={SearchX} />}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  controls: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  sources: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
