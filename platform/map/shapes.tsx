import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import { useId, useMemo } from 'react';
import { getCirclePoints, toClosedGeoJsonRing, toLngLat } from './region';
import type { CircleProps, PolygonProps, PolylineProps } from './types';

interface OutlineProps {
  id: string;
  color?: string;
  width?: number;
}

function Outline({ id, color, width = 1 }: OutlineProps) {
  return color ? (
    <Layer
      id={`${id}-line`}
      source={id}
      type="line"
      layout={{ 'line-join': 'round', 'line-cap': 'round' }}
      paint={{ 'line-color': color, 'line-width': width }}
    />
  ) : null;
}

export function Polygon({ coordinates, fillColor, strokeColor, strokeWidth }: PolygonProps) {
  const id = useId();
  const data = useMemo<GeoJSON.Polygon>(
    () => ({ type: 'Polygon', coordinates: [toClosedGeoJsonRing(coordinates)] }),
    [coordinates],
  );
  return (
    <GeoJSONSource id={id} data={data}>
      {fillColor ? <Layer id={`${id}-fill`} type="fill" paint={{ 'fill-color': fillColor }} /> : null}
      <Outline id={id} color={strokeColor} width={strokeWidth} />
    </GeoJSONSource>
  );
}

export function Polyline({ coordinates, strokeColor = '#000000', strokeWidth }: PolylineProps) {
  const id = useId();
  const data = useMemo<GeoJSON.LineString>(
    () => ({ type: 'LineString', coordinates: coordinates.map(toLngLat) }),
    [coordinates],
  );
  return (
    <GeoJSONSource id={id} data={data}>
      <Outline id={id} color={strokeColor} width={strokeWidth} />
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
