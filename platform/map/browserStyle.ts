import type { LayerSpecification } from 'maplibre-gl';
import { shapeArabic } from './arabic';
import { getPlaceNames, groundStyle, type Name, palettes, SHAPES_FILE, tilesFor } from './look';
import { mapSettings } from './settings';
import type { MapLabel, MapType } from './types';

export interface Shape {
  kind: 'fill' | 'line';
  ring: [number, number][];
  fill?: string;
  stroke?: string;
  width?: number;
}

function toFeatures(names: Name[]): GeoJSON.FeatureCollection {
  return {
    type: 'FeatureCollection',
    features: names.map(({ longitude, latitude, title, ...properties }) => ({
      type: 'Feature',
      properties: { ...properties, title: shapeArabic(title) },
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
    })),
  };
}

/** The drawn shapes as the library reads them. */
export const shapesData = (shapes: Iterable<Shape>): GeoJSON.FeatureCollection => ({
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
    // The letters are already in their final order: a second line would hold the first words.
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

const drawnLayers: LayerSpecification[] = [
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

/** The ground with its names, and above it what the screens draw. */
export function canvasStyle(type: MapType, labels: MapLabel[] | undefined, shapes: Iterable<Shape>) {
  const style = groundStyle(type, mapSettings, SHAPES_FILE);
  if (!tilesFor(type, mapSettings)) {
    style.sources.names = { type: 'geojson', data: toFeatures(getPlaceNames(mapSettings.language, labels)) };
    style.layers.push(namesLayer(type));
  }
  style.sources.drawn = { type: 'geojson', data: shapesData(shapes), tolerance: 0 };
  style.layers.push(...drawnLayers);
  return style;
}
