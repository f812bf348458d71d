import { StyleSheet, View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import type { ListingFields } from '@/app/domain';
import { ReachLine } from './ReachLine';
import type { ViewPercentages } from './useViewPercentages';

interface ListPreviewProps {
  listing: ListingFields;
  reach: ViewPercentages;
}

/** The listing as the lists will show it. */
export const ListPreview = ({ listing, reach }: ListPreviewProps) => (
  <View style={styles.column}>
    <View style={styles.row}>
      <ListingSummary listing={{ ...listing, sov_campaign_id: 1 }} disabled showRefresh={false} />
    </View>
    {reach && (
      <>
        <ReachLine text="district_view_percentage" share={reach.district_view_percentage} />
        <ReachLine text="city_view_percentage" share={reach.city_view_percentage} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  // The listing's row keeps its own distance from the sides.
  row: { marginHorizontal: -12 },
});
