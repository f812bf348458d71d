import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/core/store';
import { getSize } from '@/ui-kit';
import { SovListingBanner } from './SovListingBanner';

/** Shows the promoted listings of the search side by side. */
export const SovListingsHighlight = memo(function SovListingsHighlight() {
  const list = useAppSelector((state) => state.listing.list);
  const sovTotal = useAppSelector((state) => state.listing.sovTotal);
  const promoted = list.slice(0, sovTotal);
  if (!promoted.length) return null;

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {promoted.map((listing) => (
        <SovListingBanner key={listing.id} listing={listing} listingList={list} />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { gap: getSize(10, 10).width, paddingHorizontal: 16, paddingVertical: 8 },
});
