import type { Random } from '../../random';
import { trades } from '../categories';

export const LAND = 2;
export const VILLA = 3;
export const APARTMENT = 6;
export const FLOOR = 22;

/** One unit of a project as the developer's list names it. */
export interface Home {
  code: string;
  category: number;
  price: number;
  area: number;
  beds: number;
  livings: number;
  wc: number;
  fl: number;
  plans: string[];
}

interface Model {
  area: number;
  beds: number;
  livings: number;
  wc: number;
  plans: string[];
}

// A plan is drawn by its number: the storey, the bedrooms, and one of the variants.
const plan = (storey: 'flat' | 'ground' | 'upper', beds: number, variant: number) =>
  `${storey}-${beds * 100 + variant}.png`;

const flat = (beds: number, area: number, variant: number): Model => ({
  area,
  beds,
  livings: 1,
  wc: Math.max(1, beds - (beds > 3 ? 1 : 0)),
  plans: [plan('flat', beds, variant)],
});

const villa = (beds: number, area: number, variant: number): Model => ({
  area,
  beds,
  livings: 2,
  wc: beds + 1,
  plans: [plan('ground', 1, variant), plan('upper', beds - 1, variant)],
});

const plot = (area: number): Model => ({ area, beds: 0, livings: 0, wc: 0, plans: [] });

const models: Record<number, (random: Random) => Model[]> = {
  [APARTMENT]: (random) => [
    flat(1, random.whole(62, 78), 1),
    flat(2, random.whole(96, 118), 2),
    flat(3, random.whole(134, 158), 3),
    flat(3, random.whole(160, 176), 4),
    flat(4, random.whole(184, 214), 5),
  ],
  [FLOOR]: (random) => [flat(4, random.whole(205, 235), 6), flat(5, random.whole(240, 275), 7)],
  [VILLA]: (random) => [
    villa(4, random.whole(236, 268), 1),
    villa(5, random.whole(288, 318), 2),
    villa(5, random.whole(330, 360), 3),
    villa(6, random.whole(380, 430), 4),
  ],
  [LAND]: (random) => [plot(random.pick([360, 400])), plot(random.pick([450, 525]))],
};

const FLATS_A_FLOOR = 6;
const FLOORS = 8;

function codeOf(category: number, index: number) {
  const number = index + 1;
  if (category === VILLA) return { code: `V-${number}`, fl: 0 };
  if (category === LAND) return { code: `L-${number}`, fl: 0 };
  if (category === FLOOR)
    return { code: `F-${Math.floor(index / 2) + 1}-${(index % 2) + 1}`, fl: (index % 2) + 1 };
  const building = String.fromCharCode(65 + Math.floor(index / (FLATS_A_FLOOR * FLOORS)));
  const fl = (Math.floor(index / FLATS_A_FLOOR) % FLOORS) + 1;
  return { code: `${building}-${fl}0${(index % FLATS_A_FLOOR) + 1}`, fl };
}

export function createHomes(random: Random, category: number, count: number, level: number): Home[] {
  const offered = models[category]?.(random) ?? [];
  const rate = (trades[category]?.rate ?? 5000) * level;
  return Array.from({ length: count }, (_, index) => {
    const { code, fl } = codeOf(category, index);
    const model =
      offered[category === APARTMENT ? index % offered.length : random.whole(0, offered.length - 1)];
    const { area = 100, ...rooms } = model ?? plot(400);
    // Large homes cost less a metre, high ones more.
    const price = area * rate * (1.12 - area / 2500) * (1 + fl * 0.008);
    return { code, category, fl, area, ...rooms, price: Math.round(price / 5000) * 5000 };
  });
}
