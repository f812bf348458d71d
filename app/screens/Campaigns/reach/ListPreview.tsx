import { StyleSheet, View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import type { ListingFields } from '@/app/domain';
import { ReachPercentage } from './ReachPercentage';
import type { ViewPercentages } from './useEstimatedViewPercentages';

interface ListPreviewProps {
  listing: ListingFields;
  reach: ViewPercentages;
}

/** Shows how the promoted listing will look in lists, and how many people will see it. */
export const ListPreview = ({ listing, reach }: ListPreviewProps) => (
  <View style={styles.column}>
    <View style={styles.row}>
      <ListingSummary listing={{ ...listing, sov_campaign_id: 1 }} disabled showRefresh={false} />
    </View>
    {reach && (
      <>
        <ReachPercentage text="district_view_percentage" fraction={reach.district_view_percentage} />
        <ReachPercentage text="city_view_percentage" fraction={reach.city_view_percentage} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  // `ListingSummary` has its own side margins, so cancel the padding of the screen.
  row: { marginHorizontal: -12 },
});
