import { useEffect, useMemo, useState } from 'react';
import type { Shape } from './browserStyle';
import { useMapContent } from './MapContent';
import { circlePoints, ringOf, toPosition } from './region';
import type { CircleProps, PolygonProps, PolylineProps } from './types';

function useShape(shape: Shape) {
  const { canvas } = useMapContent();
  const [key] = useState(() => ({}));
  const content = JSON.stringify(shape);
  useEffect(() => canvas?.setShape(key, JSON.parse(content)), [canvas, key, content]);
  useEffect(() => () => canvas?.removeShape(key), [canvas, key]);
}

export function Polygon({ coordinates, fillColor, strokeColor, strokeWidth }: PolygonProps) {
  useShape({
    kind: 'fill',
    ring: ringOf(coordinates),
    fill: fillColor,
    stroke: strokeColor,
    width: strokeWidth,
  });
  return null;
}

export function Polyline({ coordinates, strokeColor = '#000000', strokeWidth }: PolylineProps) {
  useShape({
    kind: 'line',
    ring: coordinates.map(toPosition),
    stroke: strokeColor,
    width: strokeWidth,
  });
  return null;
}

export function Circle({ center: { latitude, longitude }, radius, ...look }: CircleProps) {
  const coordinates = useMemo(
    () => circlePoints({ latitude, longitude }, radius),
    [latitude, longitude, radius],
  );
  return <Polygon coordinates={coordinates} {...look} />;
}
