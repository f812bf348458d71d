import type { Point } from '@/contract/generated/server';
import { isOnLand } from './land';
import { type DistrictPlace, distanceKm, districts } from './places';
import { seaSides } from './positions';

export interface Spot {
  location: Point;
  district: DistrictPlace;
}

/** In degrees. */
export interface Grid {
  width: number;
  height: number;
}

/** As wide and high as the longest price on the map that shows homes for sale. */
export const saleGrid: Grid = { width: 0.0525, height: 0.0199 };

const REACH_KM = 3;

const shiftOf = (row: number) => (row % 2) / 2;
const pointAt = (row: number, column: number, { width, height }: Grid): Point => ({
  lat: row * height,
  lng: (column + shiftOf(row)) * width,
});

export function nearestPoint({ lat, lng }: Point, grid: Grid) {
  const row = Math.round(lat / grid.height);
  return pointAt(row, Math.round(lng / grid.width - shiftOf(row)), grid);
}

/** The points of a staggered grid, each with the district whose middle is nearest. */
export function createSpots(grid: Grid): Spot[] {
  const spots = new Map<string, Spot & { distance: number }>();
  for (const district of districts) {
    const { lat, lng } = district.position;
    const middle = Math.round(lat / grid.height);
    for (const row of [middle - 1, middle, middle + 1]) {
      const west = Math.floor(lng / grid.width - shiftOf(row));
      for (const column of [west, west + 1]) {
        const location = pointAt(row, column, grid);
        const distance = distanceKm(location, district.position);
        const key = `${row} ${column}`;
        if (distance < (spots.get(key)?.distance ?? REACH_KM)) {
          spots.set(key, { location, district, distance });
        }
      }
    }
  }
  return [...spots.values()].filter(
    ({ location, district }) => !seaSides[district.cityId] || isOnLand(location),
  );
}
