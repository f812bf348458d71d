import { View } from 'react-native';
import { bg, spacing } from '@/ui-kit';

/** `margin` takes spacing styles in place of the usual distance. */
export function ListingScreenDivider({ margin = spacing.my4 }: { margin?: object }) {
  return <View style={[{ height: 1 }, bg.gray_2, margin]} />;
}
