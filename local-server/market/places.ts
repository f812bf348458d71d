import { cityNames } from '@/app/domain/places/cityNames';
import { districtGroups } from '@/app/domain/places/districtNames';
import { citiesDistrictsDirections } from '@/app/domain/places/placeNames';
import type { Bounds, Point } from '@/contract/generated/server';
import { isOnLand } from './land';
import { cityPositions, districtPositions, districtSpacings, seaSides } from './positions';

export interface Place {
  id: number;
  ar: string;
  en: string;
  position: Point;
  radius: number;
}
export type DistrictPlace = Place & { cityId: number; directionId: number };
export type CityPlace = Place & { districts: DistrictPlace[]; directionIds: number[] };

const toPoint = ([lat, lng]: readonly [number, number]): Point => ({ lat, lng });

// Places districts without a known position on a spiral around the city center, away from the sea.
function createDistrictPosition(cityId: number, index: number): Point {
  const middle = cityPositions[cityId] ?? [24.7, 46.7];
  const distance = (districtSpacings[cityId] ?? 0.011) * Math.sqrt(index + 0.5);
  const angle = index * 2.39996;
  const east = Math.cos(angle) * distance;
  const side = seaSides[cityId];
  const away = side === 'west' ? Math.abs(east) : side === 'east' ? -Math.abs(east) : east;
  return { lat: middle[0] + Math.sin(angle) * distance, lng: middle[1] + away };
}

function createDistricts(cityId: number): DistrictPlace[] {
  let index = 0;
  const nextPosition = (): Point => {
    const position = createDistrictPosition(cityId, index++);
    // Skip positions in the sea.
    return seaSides[cityId] && !isOnLand(position) ? nextPosition() : position;
  };
  return districtGroups
    .filter((group) => group.cityId === cityId)
    .flatMap(({ directionId = 0, districts }) =>
      districts.map(([id, ar, en]) => {
        const knownPosition = districtPositions[id];
        const position = knownPosition ? toPoint(knownPosition) : nextPosition();
        return { id, ar, en, position, radius: 0.008, cityId, directionId };
      }),
    );
}

export const cities: CityPlace[] = cityNames.map(([id, ar, en]) => {
  const districts = createDistricts(id);
  return {
    id,
    ar,
    en,
    position: toPoint(cityPositions[id] ?? [24.7, 46.7]),
    radius: districts.length ? 0.02 + 0.005 * Math.sqrt(districts.length) : 0.02,
    districts,
    directionIds: [...new Set(districts.map(({ directionId }) => directionId))].filter(Boolean),
  };
});

export const districts = cities.flatMap((city) => city.districts);
const citiesById = new Map(cities.map((city) => [city.id, city]));
const districtsById = new Map(districts.map((district) => [district.id, district]));
export const findCity = (id?: number | null) => citiesById.get(id ?? 0);
export const findDistrict = (id?: number | null) => districtsById.get(id ?? 0);

/** Joins the names of the given places, e.g. "Jeddah, As Salamah". */
export const formatPlaceNames = (places: readonly (Place | undefined)[], language: 'ar' | 'en') =>
  places.flatMap((place) => place?.[language] ?? []).join(language === 'ar' ? '، ' : ', ');

const arabicDirections: Record<number, string> = {
  1: 'جنوب الرياض',
  2: 'جنوب جدة',
  3: 'شرق الرياض',
  4: 'شمال الرياض',
  5: 'شمال جدة',
  6: 'غرب الرياض',
};

export const getDirectionNames = (id: number) => ({
  ar: arabicDirections[id] ?? '',
  en: citiesDistrictsDirections.directions[id] ?? '',
});

export function getBounds(places: readonly Place[]): Bounds {
  const lats = places.flatMap(({ position, radius }) => [position.lat - radius, position.lat + radius]);
  const lngs = places.flatMap(({ position, radius }) => [position.lng - radius, position.lng + radius]);
  return {
    northEast: { lat: Math.max(...lats), lng: Math.max(...lngs) },
    southWest: { lat: Math.min(...lats), lng: Math.min(...lngs) },
  };
}

export function getDistanceKm(first: Point, second: Point) {
  const north = (first.lat - second.lat) * 111.2;
  const east = (first.lng - second.lng) * 111.2 * Math.cos((first.lat * Math.PI) / 180);
  return Math.hypot(north, east);
}

export function findNearest<Item extends { position: Point }>(
  items: readonly Item[],
  point: Point,
  maxDistanceKm: number,
) {
  let nearest: Item | undefined;
  let shortest = maxDistanceKm;
  for (const item of items) {
    const distance = getDistanceKm(item.position, point);
    if (distance < shortest) {
      nearest = item;
      shortest = distance;
    }
  }
  return nearest;
}
