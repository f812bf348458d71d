import { Marker as LibraryMarker } from '@maplibre/maplibre-react-native';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { MarkerPressesContext, type StandingMarker } from './markerPresses';
import { toPosition } from './region';
import type { MarkerProps } from './types';

/** React Native children that stand on a point of the map. */
export function Marker(props: MarkerProps) {
  const { id, coordinate, anchor = 'bottom', zIndex = 1, onPress, accessibilityLabel, children } = props;
  const presses = use(MarkerPressesContext);
  const standing = useRef<StandingMarker>({ coordinate, anchor, zIndex, size: { width: 0, height: 0 } });
  useLayoutEffect(() => {
    Object.assign(standing.current, { coordinate, anchor, zIndex, onPress });
  });
  useEffect(() => {
    presses?.markers.add(standing);
    return () => {
      presses?.markers.delete(standing);
    };
  }, [presses]);

  return (
    <LibraryMarker
      id={id === undefined ? undefined : String(id)}
      lngLat={toPosition(coordinate)}
      anchor={anchor}
      style={{ zIndex }}
      onPress={(event) => {
        // Without a listener here the tap goes on to the map, as one beside the marker would.
        if (!onPress) return;
        event.stopPropagation();
        const [longitude, latitude] = event.nativeEvent.lngLat;
        presses?.press({ longitude, latitude }, onPress);
      }}
    >
      <View
        accessible={Boolean(onPress)}
        accessibilityRole={onPress ? 'button' : undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityActions={onPress ? [{ name: 'activate' }] : undefined}
        onAccessibilityAction={onPress}
        onLayout={({ nativeEvent: { layout } }) => {
          standing.current.size = layout;
        }}
      >
        {children}
      </View>
    </LibraryMarker>
  );
}
