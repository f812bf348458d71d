import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView, MapMarker } from '@/app/components/map';
import type { LocationInput } from '@/app/domain';
import { BaseTarvikPressable, colors, type IconComponent, rounded } from '@/ui-kit';
import { HouseMarkerIcon } from './HouseMarkerIcon';

interface StaticMapProps {
  title: string;
  location?: LocationInput | null;
  /** The size of the visible area, in degrees. */
  span?: number;
  /** If undefined, the map can't be pressed. */
  onPress?: () => void;
  children: ReactNode;
}

/** Shows a small map of a place and its surroundings. The user can't move the map. */
export function StaticMap({ title, location, span = 0.1, onPress, children }: StaticMapProps) {
  return (
    <BaseTarvikPressable
      containerStyle={styles.frame}
      accessibilityRole="button"
      accessibilityLabel={title}
      disabled={!onPress}
      onPress={onPress}
    >
      <View style={styles.map} pointerEvents="none">
        {location && (
          <BaseMapView
            initialRegion={{
              latitude: location.lat,
              longitude: location.lng,
              latitudeDelta: span,
              longitudeDelta: span,
              zoom: 11,
            }}
            scrollEnabled={false}
            zoomEnabled={false}
            rotateEnabled={false}
            pitchEnabled={false}
            style={StyleSheet.absoluteFill}
          >
            {children}
          </BaseMapView>
        )}
      </View>
    </BaseTarvikPressable>
  );
}

// Distance in degrees. The map is centered on the place. The marker is shown a little south of the place, so
// that it doesn't cover the place.
const MARKER_OFFSET = 0.017;

interface HouseMapMarkerProps {
  id: number;
  location: LocationInput;
  icon?: IconComponent;
}

export const HouseMapMarker = ({ id, location: { lat, lng }, icon }: HouseMapMarkerProps) => (
  <MapMarker marker={{ id, location: { lat: lat - MARKER_OFFSET, lng } }} anchor="center">
    <HouseMarkerIcon icon={icon} />
  </MapMarker>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: colors.GRAY_02, ...rounded.sm },
  map: { height: 170, overflow: 'hidden' },
});
