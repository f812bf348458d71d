import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import { useId, useMemo } from 'react';
import { getCirclePoints, toClosedGeoJsonRing } from './region';
import type { CircleProps, PolygonProps } from './types';

export function Polygon({ coordinates, fillColor, strokeColor, strokeWidth = 1 }: PolygonProps) {
  const id = useId();
  const data = useMemo<GeoJSON.Polygon>(
    () => ({ type: 'Polygon', coordinates: [toClosedGeoJsonRing(coordinates)] }),
    [coordinates],
  );
  return (
    <GeoJSONSource id={id} data={data}>
      {fillColor ? <Layer id={`${id}-fill`} type="fill" paint={{ 'fill-color': fillColor }} /> : null}
      {strokeColor ? (
        <Layer
          id={`${id}-line`}
          type="line"
          layout={{ 'line-join': 'round', 'line-cap': 'round' }}
          paint={{ 'line-color': strokeColor, 'line-width': strokeWidth }}
        />
      ) : null}
    </GeoJSONSource>
  );
}

export function Circle({ center: { latitude, longitude }, radius, ...style }: CircleProps) {
  const coordinates = useMemo(
    () => getCirclePoints({ latitude, longitude }, radius),
    [latitude, longitude, radius],
  );
  return <Polygon coordinates={coordinates} {...style} />;
}
