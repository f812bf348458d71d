import type { Point } from '@/contract/generated/server';
import { type DistrictPlace, distanceKm, districts } from './places';
import { seaSides } from './positions';

export interface Spot {
  location: Point;
  district: DistrictPlace;
}

const REACH_KM = 3;

function isSeaward({ cityId, position }: DistrictPlace, { lng }: Point) {
  const side = seaSides[cityId];
  return (side === 'west' && lng < position.lng) || (side === 'east' && lng > position.lng);
}

/** The points of a staggered grid, in degrees, each with the district whose middle is nearest. */
export function createSpots(width: number, height: number): Spot[] {
  const spots = new Map<string, Spot & { distance: number }>();
  for (const district of districts) {
    const { lat, lng } = district.position;
    const middle = Math.round(lat / height);
    for (const row of [middle - 1, middle, middle + 1]) {
      const shift = (row % 2) / 2;
      const west = Math.floor(lng / width - shift);
      for (const column of [west, west + 1]) {
        const location = { lat: row * height, lng: (column + shift) * width };
        const distance = distanceKm(location, district.position);
        const key = `${row} ${column}`;
        if (distance < (spots.get(key)?.distance ?? REACH_KM) && !isSeaward(district, location)) {
          spots.set(key, { location, district, distance });
        }
      }
    }
  }
  return [...spots.values()];
}
