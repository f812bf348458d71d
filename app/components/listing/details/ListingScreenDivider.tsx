import { View } from 'react-native';
import { bg, spacing } from '@/ui-kit';

/** Shows a horizontal line. `margin` replaces the default spacing styles. */
export function ListingScreenDivider({ margin = spacing.my4 }: { margin?: object }) {
  return <View style={[{ height: 1 }, bg.gray_2, margin]} />;
}
