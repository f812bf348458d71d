import { StyleSheet, View } from 'react-native';
import { type LatLng, Marker } from '@/platform/map';
import { colors } from '@/ui-kit';

export function PointMarker({ point }: { point: LatLng }) {
  return (
    <Marker coordinate={point} anchor="center">
      <View style={styles.dot} />
    </Marker>
  );
}

const styles = StyleSheet.create({
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.BLUE_05 },
});
