import { useEffect, useMemo, useState } from 'react';
import { useMapContext } from './MapContext';
import { getCirclePoints } from './region';
import type { CircleProps, PolygonProps } from './types';

export function Polygon({ coordinates, fillColor, strokeColor, strokeWidth = 1 }: PolygonProps) {
  const { map } = useMapContext();
  const [key] = useState(() => ({}));
  useEffect(
    () => map?.setPolygon(key, { coordinates, fillColor, strokeColor, strokeWidth }),
    [map, key, coordinates, fillColor, strokeColor, strokeWidth],
  );
  useEffect(() => () => map?.removePolygon(key), [map, key]);
  return null;
}

export function Circle({ center: { latitude, longitude }, radius, ...style }: CircleProps) {
  const coordinates = useMemo(
    () => getCirclePoints({ latitude, longitude }, radius),
    [latitude, longitude, radius],
  );
  return <Polygon coordinates={coordinates} {...style} />;
}
