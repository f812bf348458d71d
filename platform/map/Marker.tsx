import { Marker as LibraryMarker } from '@maplibre/maplibre-react-native';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { MarkerPressesContext, type PlacedMarker } from './markerPresses';
import { toLngLat } from './region';
import type { MarkerProps } from './types';

/** Shows React Native views at a coordinate on the map. */
export function Marker(props: MarkerProps) {
  const { id, coordinate, anchor = 'bottom', zIndex = 1, isPlaceName } = props;
  const { onPress, accessibilityLabel, children } = props;
  const presses = use(MarkerPressesContext);
  const placedMarker = useRef<PlacedMarker>({ coordinate, anchor, zIndex, size: { width: 0, height: 0 } });
  useLayoutEffect(() => {
    Object.assign(placedMarker.current, { coordinate, anchor, zIndex, onPress });
  });
  useEffect(() => {
    presses?.markers.add(placedMarker);
    return () => {
      presses?.markers.delete(placedMarker);
    };
  }, [presses]);

  return (
    <LibraryMarker
      id={id === undefined ? undefined : String(id)}
      lngLat={toLngLat(coordinate)}
      anchor={anchor}
      style={{ zIndex }}
      onPress={(event) => {
        // If the marker has no `onPress`, let the tap through to the map.
        if (!onPress) return;
        event.stopPropagation();
        const [longitude, latitude] = event.nativeEvent.lngLat;
        presses?.press({ longitude, latitude }, onPress);
      }}
    >
      <View
        accessible={Boolean(onPress)}
        aria-hidden={isPlaceName}
        accessibilityRole={onPress ? 'button' : undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityActions={onPress ? [{ name: 'activate' }] : undefined}
        onAccessibilityAction={onPress}
        onLayout={({ nativeEvent: { layout } }) => {
          placedMarker.current.size = layout;
        }}
      >
        {children}
      </View>
    </LibraryMarker>
  );
}
