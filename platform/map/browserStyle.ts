import type { LayerSpecification } from 'maplibre-gl';
import { shapeAndReverseArabicText } from './arabic';
import {
  buildBaseMapStyle,
  getPlaceNamesAndLabels,
  getTileUrl,
  type PlaceName,
  palettes,
  SHAPES_URL,
} from './mapStyle';
import { mapSettings } from './settings';
import type { MapLabel, MapType } from './types';

export interface Shape {
  kind: 'fill' | 'line';
  ring: [number, number][];
  fill?: string;
  stroke?: string;
  width?: number;
}

function toNameFeatures(names: PlaceName[]): GeoJSON.FeatureCollection {
  return {
    type: 'FeatureCollection',
    features: names.map(({ longitude, latitude, title, ...properties }) => ({
      type: 'Feature',
      properties: { ...properties, title: shapeAndReverseArabicText(title) },
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
    })),
  };
}

/** Converts shapes to GeoJSON for the map library. */
export const toShapeFeatures = (shapes: Iterable<Shape>): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: [...shapes].map(({ kind, ring, ...properties }) => ({
    type: 'Feature',
    properties,
    geometry:
      kind === 'fill' ? { type: 'Polygon', coordinates: [ring] } : { type: 'LineString', coordinates: ring },
  })),
});

const namesLayer = (type: MapType): LayerSpecification => ({
  id: 'names',
  type: 'symbol',
  source: 'names',
  filter: ['all', ['<=', ['get', 'from'], ['zoom']], ['>', ['get', 'to'], ['zoom']]],
  layout: {
    'text-field': ['get', 'title'],
    'text-font': [mapSettings.fontFamily ?? 'sans-serif'],
    'text-size': ['get', 'size'],
    // Avoid line breaks: Arabic text is already reversed, so the second line would contain the first words.
    'text-max-width': 100,
    'text-padding': 6,
    'symbol-sort-key': ['get', 'rank'],
  },
  paint: {
    'text-color': palettes[type].text,
    'text-halo-color': palettes[type].halo,
    'text-halo-width': 1.5,
  },
});

const shapeLayers: LayerSpecification[] = [
  {
    id: 'drawn-fill',
    type: 'fill',
    source: 'drawn',
    filter: ['has', 'fill'],
    paint: { 'fill-color': ['to-color', ['get', 'fill'], 'transparent'] },
  },
  {
    id: 'drawn-line',
    type: 'line',
    source: 'drawn',
    filter: ['has', 'stroke'],
    layout: { 'line-join': 'round', 'line-cap': 'round' },
    paint: {
      'line-color': ['to-color', ['get', 'stroke'], 'transparent'],
      'line-width': ['coalesce', ['get', 'width'], 1],
    },
  },
];

/** Builds the style for browsers: the base map, then place names, then the shapes that screens add. */
export function buildBrowserMapStyle(type: MapType, labels: MapLabel[] | undefined, shapes: Iterable<Shape>) {
  const style = buildBaseMapStyle(type, mapSettings, SHAPES_URL);
  if (!getTileUrl(type, mapSettings)) {
    style.sources.names = {
      type: 'geojson',
      data: toNameFeatures(getPlaceNamesAndLabels(mapSettings.language, labels)),
    };
    style.layers.push(namesLayer(type));
  }
  style.sources.drawn = { type: 'geojson', data: toShapeFeatures(shapes), tolerance: 0 };
  style.layers.push(...shapeLayers);
  return style;
}
