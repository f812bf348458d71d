import type { Point } from '@/contract/generated/server';
import { type DistrictPlace, findDistrict } from './places';

// Number of parcels per district. Each district has one land plan: blocks of two rows, with streets between.
export const PARCELS = 400;
const FIRST_PLAN = 1000;
const PARCELS_PER_ROW = 10;
const BLOCKS_ACROSS = 4;
const STREET = 15;
const WIDTH = 20;
const DEPTH = 30;
const METERS_PER_DEGREE = 111200;

export const getLandPlanNumber = (districtId?: number | null) => String(FIRST_PLAN + (districtId ?? 0));

function createParcelOutline(middle: Point, east: number, south: number) {
  const metersPerLongitude = METERS_PER_DEGREE * Math.cos((middle.lat * Math.PI) / 180);
  const corners = [
    [0, 0],
    [WIDTH, 0],
    [WIDTH, DEPTH],
    [0, DEPTH],
    [0, 0],
  ] as const;
  return corners.map(([x, y]) => [
    middle.lng + (east + x) / metersPerLongitude,
    middle.lat - (south + y) / METERS_PER_DEGREE,
  ]);
}

function createParcel(district: DistrictPlace, number: number) {
  const index = number - 1;
  const block = Math.floor(index / (2 * PARCELS_PER_ROW));
  const inBlock = index % (2 * PARCELS_PER_ROW);
  const column = block % BLOCKS_ACROSS;
  const row = Math.floor(block / BLOCKS_ACROSS);
  const east =
    (column - BLOCKS_ACROSS / 2) * (PARCELS_PER_ROW * WIDTH + STREET) + (inBlock % PARCELS_PER_ROW) * WIDTH;
  const south = (row - 2.5) * (2 * DEPTH + STREET) + Math.floor(inBlock / PARCELS_PER_ROW) * DEPTH;
  const polygon = createParcelOutline(district.position, east, south);
  const [first, , opposite] = polygon;
  return {
    district,
    plan: getLandPlanNumber(district.id),
    parcel: String(number),
    block: String(block + 1),
    area: WIDTH * DEPTH,
    polygon,
    polygon_center: [0, 1].map((axis) => ((first?.[axis] ?? 0) + (opposite?.[axis] ?? 0)) / 2),
  };
}

export const createParcels = (district: DistrictPlace) =>
  Array.from({ length: PARCELS }, (_, index) => createParcel(district, index + 1));

export function findParcel(planNumber: string, parcelNumber: string) {
  const district = findDistrict(Number(planNumber) - FIRST_PLAN);
  const number = Number(parcelNumber);
  const exists = Number.isInteger(number) && number >= 1 && number <= PARCELS;
  return district && exists ? createParcel(district, number) : undefined;
}
