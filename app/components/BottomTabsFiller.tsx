import { View } from 'react-native';
import { getSize } from '@/ui-kit';

export const bottomTabsSize = getSize(360, 60);

/** Adds empty space at the end of a screen, so that the bottom tab bar doesn't cover the content. */
export function BottomTabsFiller() {
  return <View style={{ height: bottomTabsSize.height }} />;
}
