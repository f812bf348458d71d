import type {
  FilterSpecification,
  LayerSpecification,
  SourceSpecification,
  StyleSpecification,
} from 'maplibre-gl';
import places from './places.json';
import type { AttributionPosition, MapSettings, MapType } from './types';

export const palettes = {
  standard: {
    land: '#f4f1ea',
    town: '#e6dfd2',
    abroad: '#e9e7e1',
    sea: '#c9dfe6',
    border: '#b9ad99',
    region: '#d8cfbf',
    grid: '#ffffff',
    text: '#6f685c',
    halo: '#f8f6f1',
  },
  satellite: {
    land: '#3d4647',
    town: '#4d5859',
    abroad: '#343b3c',
    sea: '#1e323d',
    border: '#8d989a',
    region: '#5d6869',
    grid: '#4c5758',
    text: '#eef1f0',
    halo: '#2a3132',
  },
} satisfies Record<MapType, Record<string, string>>;

export const SHAPES_URL = '/map/shapes.json';
export const GROUND = 'ground';
export const defaultAttributionPosition: AttributionPosition = { bottom: 1, end: 4 };
const DATA_CREDIT = 'Natural Earth · GeoNames';

// Style of place names by rank: countries first, then cities by size. A name is shown between the zoom levels
// `from` and `to`, as counted by MapLibre. City names start at level 7. At lower levels, the search map shows
// markers for whole regions, which would cover the names.
const ranks = [
  { from: 3.5, to: 6.5, fontSize: 12 },
  { from: 7, to: 12.5, fontSize: 15 },
  { from: 7, to: 13, fontSize: 13 },
  { from: 7, to: 13.5, fontSize: 12 },
  { from: 7, to: 14, fontSize: 11 },
] as const;

export const getPlaceNames = (language: MapSettings['language']) =>
  (places as [number, number, 0 | 1 | 2 | 3 | 4, string, string][]).map(
    ([longitude, latitude, rank, english, arabic]) => ({
      name: language === 'ar' ? arabic : english,
      coordinate: { longitude, latitude },
      ...ranks[rank],
    }),
  );

export function getTileUrl(type: MapType, settings: MapSettings) {
  return type === 'satellite' ? settings.satelliteTiles : settings.streetTiles;
}

export function getMapAttribution(type: MapType, settings: MapSettings) {
  return getTileUrl(type, settings) ? (settings.tilesAttribution ?? '') : DATA_CREDIT;
}

/** Builds the style of the base map. `shapes` is the content or URL of `public/map/shapes.json`. */
export function buildBaseMapStyle(
  type: MapType,
  settings: MapSettings,
  shapes: string | GeoJSON.GeoJSON,
): StyleSpecification {
  const colors = palettes[type];
  const shapesOfKind = (kind: string): { source: string; filter: FilterSpecification } => ({
    source: 'shapes',
    filter: ['==', 'kind', kind],
  });
  const sources: Record<string, SourceSpecification> = {
    shapes: { type: 'geojson', data: shapes, maxzoom: 10, tolerance: 0.2 },
  };
  const layers: LayerSpecification[] = [
    { id: 'land', type: 'background', paint: { 'background-color': colors.land } },
    {
      id: 'towns',
      type: 'fill',
      ...shapesOfKind('town'),
      maxzoom: 10,
      paint: {
        'fill-color': colors.town,
        'fill-opacity': ['interpolate', ['linear'], ['zoom'], 8.5, 0.13, 10, 0],
      },
    },
    {
      id: GROUND,
      type: 'background',
      minzoom: 8,
      paint: {
        'background-pattern': `${GROUND}-${type}`,
        'background-opacity': ['interpolate', ['linear'], ['zoom'], 8, 0, 10, 0.7],
      },
    },
    { id: 'abroad', type: 'fill', ...shapesOfKind('abroad'), paint: { 'fill-color': colors.abroad } },
    { id: 'sea', type: 'fill', ...shapesOfKind('sea'), paint: { 'fill-color': colors.sea } },
    {
      id: 'regions',
      type: 'line',
      ...shapesOfKind('region'),
      maxzoom: 12,
      paint: { 'line-color': colors.region, 'line-width': 1, 'line-dasharray': [3, 2] },
    },
    {
      id: 'borders',
      type: 'line',
      ...shapesOfKind('border'),
      paint: {
        'line-color': colors.border,
        'line-width': ['interpolate', ['linear'], ['zoom'], 3, 0.7, 8, 1.6],
      },
    },
  ];
  const tiles = getTileUrl(type, settings);
  if (tiles) {
    sources.tiles = { type: 'raster', tiles: [tiles], tileSize: 256, maxzoom: 19 };
    layers.push({ id: 'tiles', type: 'raster', source: 'tiles' });
  }
  return { version: 8, sources, layers };
}
