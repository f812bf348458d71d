import { View } from 'react-native';
import { getSize } from '@/ui-kit';

export const bottomTabsSize = getSize(360, 60);

/** Keeps the end of a screen's content clear of the bottom bar. */
export function BottomTabsFiller() {
  return <View style={{ height: bottomTabsSize.height }} />;
}
