/*
 * Holds a fixed space for statistics while they load.
 */
import { View } from 'react-native';
import { getSize, Loader } from '@/ui-kit';

export function StatsLoader() {
  return (
    <View style={getSize(360, 300)}>
      <Loader overlay />
    </View>
  );
}
