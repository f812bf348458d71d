import { appConfig, type MapRegion } from '@/app/core/config';

export interface Region {
  name: { ar: string; en: string };
  lat: number;
  lng: number;
  /**
   * Position of the region's marker on the map. Differs from `lat` and `lng` if the marker would cover
   * another one.
   */
  circle: { lat: number; lng: number };
  icon_png: string;
}

type Row = [ar: string, en: string, lat: number, lng: number, icon: number, circleLng?: number];

const rows: Row[] = [
  ['عرعر', 'Arar', 30.9599447, 41.0595636, 6],
  ['الجوف', 'Jawf', 29.9254899, 40.1862129, 4],
  ['تبوك', 'Tabuk', 28.3833333, 36.5833333, 5],
  ['حائل', "Ha'il", 27.5166667, 41.6833333, 7],
  ['القصيم', 'Qassim', 26.3333333, 43.9666667, 8],
  ['الرياض', 'Riyadh', 24.7116667, 46.7241667, 9],
  ['المدينة', 'Madinah', 24.4666667, 39.6, 1],
  ['عسير', 'Asir', 18.2465, 42.5117, 14],
  ['باحة', 'Bahah', 20, 41.45, 13],
  ['جيزان', 'Jizan', 16.8833333, 42.55, 2],
  ['مكة', 'Makkah', 21.4166667, 39.8166667, 10, 40.8],
  ['جدة', 'Jeddah', 21.4858, 39.1925, 11, 38.4],
  ['نجران', 'Najran', 17.54391, 44.222966, 3],
  ['دمام', 'Dammam', 26.3926665, 49.9777136, 15],
  ['احساء', 'Ahsa', 25.390235, 49.559463, 12],
];

/**
 * The regions of Saudi Arabia. When the map is zoomed out, one marker for each region replaces the markers of
 * the listings.
 */
export const regions: Region[] = rows.map(([ar, en, lat, lng, icon, circleLng = lng]) => ({
  name: { ar, en },
  lat,
  lng,
  circle: { lat, lng: circleLng },
  icon_png: `${appConfig.s3Icons}/regions/${icon}.png`,
}));

/**
 * Map region that shows the whole country. All region markers are visible and don't overlap, even on the
 * narrowest phone.
 */
export const AREA_REGION: Required<MapRegion> = {
  latitude: 22.6,
  longitude: 43.5,
  latitudeDelta: 18.6,
  longitudeDelta: 16.4,
  zoom: 4.75,
};

/** The north-east and south-west corners of the area within which the user can move the map. */
export const KSA_NORTH_EAST_COORDINATE = { latitude: 34.307144, longitude: 55.998127 };
export const KSA_SOUTH_WEST_COORDINATE = { latitude: 14.093957, longitude: 35.695648 };
