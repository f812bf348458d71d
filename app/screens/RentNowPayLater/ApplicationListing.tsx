import { View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';

// Removes the form's horizontal padding around the listing, because `ListingSummary` has its own padding.
export const ApplicationListing = ({ listing }: { listing: ShownListing }) => (
  <View style={{ marginHorizontal: -16 }}>
    <ListingSummary listing={listing} disabled />
  </View>
);
