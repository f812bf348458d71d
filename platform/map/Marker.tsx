import { Marker as LibraryMarker } from '@maplibre/maplibre-react-native';
import { View } from 'react-native';
import { toPosition } from './region';
import type { MarkerProps } from './types';

/** React Native children that stand on a point of the map. */
export function Marker(props: MarkerProps) {
  const { id, coordinate, anchor = 'bottom', zIndex = 1, onPress, accessibilityLabel, children } = props;
  return (
    <LibraryMarker
      id={id === undefined ? undefined : String(id)}
      lngLat={toPosition(coordinate)}
      anchor={anchor}
      style={{ zIndex }}
      onPress={(event) => {
        // Without a listener here the tap goes on to the map, as one beside the marker would.
        if (onPress) {
          event.stopPropagation();
          onPress();
        }
      }}
    >
      <View
        accessible={Boolean(onPress)}
        accessibilityRole={onPress ? 'button' : undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityActions={onPress ? [{ name: 'activate' }] : undefined}
        onAccessibilityAction={onPress}
      >
        {children}
      </View>
    </LibraryMarker>
  );
}
