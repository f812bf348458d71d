import { StyleSheet, Text } from 'react-native';
import { type LatLng, Marker } from '@/platform/map';
import { colors, fontFamilyMapping } from '@/ui-kit';

export interface PolygonSide {
  center: LatLng;
  /** Length of the polygon's side in whole meters. */
  distance: number;
}

export function DistanceMarker({ point: { center, distance } }: { point: PolygonSide }) {
  return (
    <Marker coordinate={center} anchor="center" zIndex={2}>
      <Text style={styles.label}>{distance}</Text>
    </Marker>
  );
}

const styles = StyleSheet.create({
  label: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.BLUE_10,
    color: colors.WHITE,
    fontFamily: fontFamilyMapping.medium,
    fontSize: 8,
  },
});
