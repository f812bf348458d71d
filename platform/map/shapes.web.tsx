import { useEffect, useMemo, useState } from 'react';
import type { Shape } from './browserStyle';
import { useMapContext } from './MapContext';
import { getCirclePoints, toClosedGeoJsonRing, toLngLat } from './region';
import type { CircleProps, PolygonProps, PolylineProps } from './types';

function useShape(shape: Shape) {
  const { map } = useMapContext();
  const [key] = useState(() => ({}));
  const content = JSON.stringify(shape);
  useEffect(() => map?.setShape(key, JSON.parse(content)), [map, key, content]);
  useEffect(() => () => map?.removeShape(key), [map, key]);
}

export function Polygon({ coordinates, fillColor, strokeColor, strokeWidth }: PolygonProps) {
  useShape({
    kind: 'fill',
    ring: toClosedGeoJsonRing(coordinates),
    fill: fillColor,
    stroke: strokeColor,
    width: strokeWidth,
  });
  return null;
}

export function Polyline({ coordinates, strokeColor = '#000000', strokeWidth }: PolylineProps) {
  useShape({
    kind: 'line',
    ring: coordinates.map(toLngLat),
    stroke: strokeColor,
    width: strokeWidth,
  });
  return null;
}

export function Circle({ center: { latitude, longitude }, radius, ...style }: CircleProps) {
  const coordinates = useMemo(
    () => getCirclePoints({ latitude, longitude }, radius),
    [latitude, longitude, radius],
  );
  return <Polygon coordinates={coordinates} {...style} />;
}
