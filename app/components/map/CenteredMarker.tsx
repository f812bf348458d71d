import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { colors, useToastObstacle } from '@/ui-kit';

/** Shows a fixed pin at the center of a map on which the user chooses a place. All touches go to the map. */
export function CenteredMarker({ color = 'PRIMARY_05' }: { color?: keyof typeof colors }) {
  return (
    <View style={styles.pin} pointerEvents="none">
      <View ref={useToastObstacle()}>
        <MapPin size={35} color={colors.WHITE} fill={colors[color]} strokeWidth={1.5} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pin: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: 35 },
});
