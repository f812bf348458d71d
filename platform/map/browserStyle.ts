import type { LayerSpecification } from 'maplibre-gl';
import { buildBaseMapStyle, SHAPES_URL } from './mapStyle';
import { toClosedGeoJsonRing } from './region';
import { mapSettings } from './settings';
import type { MapType, PolygonProps } from './types';

/** Converts polygons to GeoJSON for the map library. */
export const toPolygonFeatures = (polygons: Iterable<PolygonProps>): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: [...polygons].map(({ coordinates, ...properties }) => ({
    type: 'Feature',
    properties,
    geometry: { type: 'Polygon', coordinates: [toClosedGeoJsonRing(coordinates)] },
  })),
});

const polygonLayers: LayerSpecification[] = [
  {
    id: 'drawn-fill',
    type: 'fill',
    source: 'drawn',
    paint: { 'fill-color': ['to-color', ['get', 'fillColor'], 'transparent'] },
  },
  {
    id: 'drawn-line',
    type: 'line',
    source: 'drawn',
    layout: { 'line-join': 'round', 'line-cap': 'round' },
    paint: {
      'line-color': ['to-color', ['get', 'strokeColor'], 'transparent'],
      'line-width': ['get', 'strokeWidth'],
    },
  },
];

/** Builds the style for browsers: the base map and the polygons that screens add. */
export function buildBrowserMapStyle(type: MapType, polygons: Iterable<PolygonProps>) {
  const style = buildBaseMapStyle(type, mapSettings, SHAPES_URL);
  style.sources.drawn = { type: 'geojson', data: toPolygonFeatures(polygons), tolerance: 0 };
  style.layers.push(...polygonLayers);
  return style;
}
