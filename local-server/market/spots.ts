/*
 * Computes positions on a grid whose odd rows are shifted by half a cell. One function moves a
 * single point to such a position; the other collects the cells around all districts and assigns
 * each cell to the nearest district.
 */
import type { Point } from '@/contract/generated/server';
import { isOnLand } from './land';
import { type DistrictPlace, districts, getDistanceKm } from './places';
import { seaSides } from './positions';

export interface GridSpot {
  location: Point;
  district: DistrictPlace;
}

/** Cell size in degrees. */
export interface Grid {
  width: number;
  height: number;
}

/** Cells that fit the longest sale price on the map, so that prices don't overlap. */
export const saleGrid: Grid = { width: 0.0525, height: 0.0199 };

const MAX_DISTANCE_KM = 3;

const getRowShift = (row: number) => (row % 2) / 2;
const getGridPoint = (row: number, column: number, { width, height }: Grid): Point => ({
  lat: row * height,
  lng: (column + getRowShift(row)) * width,
});

/**
 * The row comes first, because it decides the shift of the columns. With saleGrid, 24.7/46.7 falls
 * in row 1241, which is odd, and in column 889, giving 24.6959/46.69875.
 */
export function snapToGrid({ lat, lng }: Point, grid: Grid) {
  const row = Math.round(lat / grid.height);
  return getGridPoint(row, Math.round(lng / grid.width - getRowShift(row)), grid);
}

/** Returns the points of a staggered grid, each with its nearest district. */
export function createGridSpots(grid: Grid): GridSpot[] {
  // Neighboring districts can reach the same cell, so the map keeps the closest one found so far.
  // Cells 3 km or more away are never stored.
  const spots = new Map<string, GridSpot & { distance: number }>();
  for (const district of districts) {
    const { lat, lng } = district.position;
    const middle = Math.round(lat / grid.height);
    for (const row of [middle - 1, middle, middle + 1]) {
      const west = Math.floor(lng / grid.width - getRowShift(row));
      for (const column of [west, west + 1]) {
        const location = getGridPoint(row, column, grid);
        const distance = getDistanceKm(location, district.position);
        const key = `${row} ${column}`;
        if (distance < (spots.get(key)?.distance ?? MAX_DISTANCE_KM)) {
          spots.set(key, { location, district, distance });
        }
      }
    }
  }
  return [...spots.values()].filter(
    ({ location, district }) => !seaSides[district.cityId] || isOnLand(location),
  );
}
