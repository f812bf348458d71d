import { useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import type { MarkerLayer } from './browserMarkers';
import { useMapContent } from './MapContent';
import { toPosition } from './region';
import type { MarkerProps } from './types';

const stop = (event: Event) => event.stopPropagation();

function createElement() {
  const element = document.createElement('div');
  element.className = 'map-marker';
  element.addEventListener('dblclick', stop);
  return element;
}

/** React Native children that stand on a point of the map. */
export function Marker(props: MarkerProps) {
  const { coordinate, anchor = 'bottom', zIndex = 1, onPress, accessibilityLabel, children } = props;
  const { latitude, longitude } = coordinate;
  const { markers } = useMapContent();
  const [element] = useState(createElement);
  const placed = useRef<ReturnType<MarkerLayer['add']>>(null);

  useLayoutEffect(() => {
    const marker = markers.add(element);
    placed.current = marker;
    return marker.remove;
  }, [markers, element]);

  useLayoutEffect(() => {
    placed.current?.move(toPosition({ latitude, longitude }), anchor);
  }, [latitude, longitude, anchor]);

  const canPress = Boolean(onPress);
  useLayoutEffect(() => {
    element.style.zIndex = String(zIndex);
    element.style.pointerEvents = canPress ? 'auto' : 'none';
  }, [element, zIndex, canPress]);

  return createPortal(
    onPress ? (
      <Pressable onPress={onPress} accessibilityRole="button" accessibilityLabel={accessibilityLabel}>
        {children}
      </Pressable>
    ) : (
      children
    ),
    element,
  );
}
