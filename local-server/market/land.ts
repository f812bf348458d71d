import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Point } from '@/contract/generated/server';
import { isInsideSaudiOutline } from '@/platform/map/countryLand';

const shapes = JSON.parse(readFileSync(join(__dirname, '../../public/map/shapes.json'), 'utf8'));

/** Uses the map's coastline, which is approximate: homes at the shore may count as sea. */
export const isOnLand = ({ lat, lng }: Point) =>
  isInsideSaudiOutline(shapes, { latitude: lat, longitude: lng });
