import { StyleSheet, View } from 'react-native';
import { MapCategories } from './controls/MapCategories';
import { MapMode } from './controls/MapMode';
import { MapSearchButton } from './controls/MapSearchButton';

export function MapIcons() {
  return (
    <View style={styles.overlay} pointerEvents="box-none">
      <MapMode />
      <View style={styles.row} pointerEvents="box-none">
        <MapSearchButton />
        <View style={styles.strip}>
          <MapCategories />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, paddingTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingStart: 10, gap: 4 },
  strip: { flex: 1 },
});
