import type { Point } from '@/contract/generated/server';
import { type DistrictPlace, findDistrict } from './places';

// Each district has one plan: blocks of two rows of parcels, with streets between them.
export const PARCELS = 400;
const FIRST_PLAN = 1000;
const ROW = 10;
const BLOCKS_ACROSS = 4;
const STREET = 15;
const WIDTH = 20;
const DEPTH = 30;
const METRES = 111200;

export const planOf = (districtId?: number | null) => String(FIRST_PLAN + (districtId ?? 0));

function outline(middle: Point, east: number, south: number) {
  const perLongitude = METRES * Math.cos((middle.lat * Math.PI) / 180);
  const corners = [
    [0, 0],
    [WIDTH, 0],
    [WIDTH, DEPTH],
    [0, DEPTH],
    [0, 0],
  ] as const;
  return corners.map(([x, y]) => [middle.lng + (east + x) / perLongitude, middle.lat - (south + y) / METRES]);
}

function parcelIn(district: DistrictPlace, number: number) {
  const index = number - 1;
  const block = Math.floor(index / (2 * ROW));
  const inBlock = index % (2 * ROW);
  const column = block % BLOCKS_ACROSS;
  const row = Math.floor(block / BLOCKS_ACROSS);
  const east = (column - BLOCKS_ACROSS / 2) * (ROW * WIDTH + STREET) + (inBlock % ROW) * WIDTH;
  const south = (row - 2.5) * (2 * DEPTH + STREET) + Math.floor(inBlock / ROW) * DEPTH;
  const polygon = outline(district.position, east, south);
  const [first, , opposite] = polygon;
  return {
    district,
    plan: planOf(district.id),
    parcel: String(number),
    block: String(block + 1),
    area: WIDTH * DEPTH,
    polygon,
    polygon_center: [0, 1].map((axis) => ((first?.[axis] ?? 0) + (opposite?.[axis] ?? 0)) / 2),
  };
}

export const parcelsOf = (district: DistrictPlace) =>
  Array.from({ length: PARCELS }, (_, index) => parcelIn(district, index + 1));

export function findParcel(plan: string, parcel: string) {
  const district = findDistrict(Number(plan) - FIRST_PLAN);
  const number = Number(parcel);
  const exists = Number.isInteger(number) && number >= 1 && number <= PARCELS;
  return district && exists ? parcelIn(district, number) : undefined;
}
