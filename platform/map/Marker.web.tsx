import { useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import type { MarkerLayer } from './browserMarkers';
import { useMapContext } from './MapContext';
import { toLngLat } from './region';
import type { MarkerProps } from './types';

/** Shows React Native views at a coordinate on the map. */
export function Marker(props: MarkerProps) {
  const { coordinate, anchor = 'bottom', zIndex = 1, isPlaceName } = props;
  const { onPress, accessibilityLabel, children } = props;
  const { latitude, longitude } = coordinate;
  const { markers } = useMapContext();
  const element = useRef<HTMLDivElement>(null);
  const markerHandle = useRef<ReturnType<MarkerLayer['add']>>(null);

  useLayoutEffect(() => {
    if (!element.current) return;
    const marker = markers.add(element.current);
    markerHandle.current = marker;
    return marker.remove;
  }, [markers]);

  useLayoutEffect(() => {
    markerHandle.current?.move(toLngLat({ latitude, longitude }), anchor);
  }, [latitude, longitude, anchor]);

  // Use one host element for all markers. With a host per marker, React would add all its event listeners to
  // each of them.
  return createPortal(
    <div
      ref={element}
      className={isPlaceName ? 'map-place-name' : 'map-marker'}
      aria-hidden={isPlaceName}
      // Keeps place names below all markers, including the user's position, whose `zIndex` is 0 too.
      style={{ zIndex: isPlaceName ? 0 : zIndex + 1, pointerEvents: onPress ? 'auto' : 'none' }}
    >
      {onPress ? (
        // The Tab key stops at only one marker, for which the marker layer sets `tabIndex` to 0. Arrow keys
        // move to the other markers.
        <Pressable
          tabIndex={-1}
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
        >
          {children}
        </Pressable>
      ) : (
        children
      )}
    </div>,
    markers.host,
  );
}
