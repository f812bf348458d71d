import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { colors, useToastObstacle } from '@/ui-kit';

/** Fixed above the middle of a map on which a place is chosen; the map below keeps every touch. */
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
