import { View } from 'react-native';
import { ListingSummary } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';

// The row keeps its own distance from the sides, which a form does too.
export const AppliedListing = ({ listing }: { listing: ShownListing }) => (
  <View style={{ marginHorizontal: -16 }}>
    <ListingSummary listing={listing} disabled />
  </View>
);
