import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Point } from '@/contract/generated/server';
import { isInCountry } from '@/platform/map/countryLand';

const shapes = JSON.parse(readFileSync(join(__dirname, '../../public/map/shapes.json'), 'utf8'));

/** As the map draws it: a home at the shore may lie outside. */
export const isOnLand = ({ lat, lng }: Point) => isInCountry(shapes, { latitude: lat, longitude: lng });
