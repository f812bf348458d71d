import { useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import type { MarkerLayer } from './browserMarkers';
import { useMapContent } from './MapContent';
import { toPosition } from './region';
import type { MarkerProps } from './types';

/** React Native children that stand on a point of the map. */
export function Marker(props: MarkerProps) {
  const { coordinate, anchor = 'bottom', zIndex = 1, onPress, accessibilityLabel, children } = props;
  const { latitude, longitude } = coordinate;
  const { markers } = useMapContent();
  const element = useRef<HTMLDivElement>(null);
  const placed = useRef<ReturnType<MarkerLayer['add']>>(null);

  useLayoutEffect(() => {
    if (!element.current) return;
    const marker = markers.add(element.current);
    placed.current = marker;
    return marker.remove;
  }, [markers]);

  useLayoutEffect(() => {
    placed.current?.move(toPosition({ latitude, longitude }), anchor);
  }, [latitude, longitude, anchor]);

  // One place for all of them: React listens to every kind of event on each place that it draws in.
  return createPortal(
    <div ref={element} className="map-marker" style={{ zIndex, pointerEvents: onPress ? 'auto' : 'none' }}>
      {onPress ? (
        // The layer makes one of them a stop for the Tab key.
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
