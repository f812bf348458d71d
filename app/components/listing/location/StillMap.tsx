import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseMapView, MapMarker } from '@/app/components/map';
import type { LocationInput } from '@/app/domain';
import { BaseTarvikPressable, colors, type IconDrawing, rounded } from '@/ui-kit';
import { HouseMarker } from './HouseMarker';

interface StillMapProps {
  title: string;
  location?: LocationInput | null;
  /** In degrees. */
  span?: number;
  /** A map that cannot be pressed is only looked at. */
  onPress?: () => void;
  children: ReactNode;
}

/** The surroundings of a place. The map itself does not move. */
export function StillMap({ title, location, span = 0.1, onPress, children }: StillMapProps) {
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

// The marker stands a little south of the place, out of the way of its surroundings.
const MARKER_OFFSET = 0.017;

interface HousePlaceProps {
  id: number;
  location: LocationInput;
  icon?: IconDrawing;
}

export const HousePlace = ({ id, location: { lat, lng }, icon }: HousePlaceProps) => (
  <MapMarker marker={{ id, location: { lat: lat - MARKER_OFFSET, lng } }} anchor="center">
    <HouseMarker icon={icon} />
  </MapMarker>
);

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: colors.GRAY_02, ...rounded.sm },
  map: { height: 170, overflow: 'hidden' },
});
