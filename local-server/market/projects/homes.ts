/*
 * Generates the units of one project for one category. createHomes draws a short list of models
 * from the given random source, then gives each index a code and floor, chooses a model for it and
 * derives its price from area, floor, category rate and price level. The random source belongs to
 * the caller and moves on with each draw, so changing the number or order of draws here also
 * changes what the caller draws afterwards.
 */
import type { Random } from '../../random';
import { categoryMarkets } from '../categories';

export const LAND = 2;
export const VILLA = 3;
export const APARTMENT = 6;
export const FLOOR = 22;

/** One unit of a project. */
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

interface HomeModel {
  area: number;
  beds: number;
  livings: number;
  wc: number;
  plans: string[];
}

// Returns a floor plan's file name, which contains the storey, the number of bedrooms and the variant.
const getPlanFileName = (storey: 'flat' | 'ground' | 'upper', beds: number, variant: number) =>
  `${storey}-${beds * 100 + variant}.png`;

/**
 * Bathrooms equal bedrooms up to three, and are one fewer above that: 3 beds give 3, 4 give 3 and
 * 5 give 4.
 */
const createFlat = (beds: number, area: number, variant: number): HomeModel => ({
  area,
  beds,
  livings: 1,
  wc: Math.max(1, beds - (beds > 3 ? 1 : 0)),
  plans: [getPlanFileName('flat', beds, variant)],
});

/**
 * One bedroom is on the ground floor and the others are upstairs, so 5 beds with variant 2 give
 * the plans ground-102.png and upper-402.png.
 */
const createVilla = (beds: number, area: number, variant: number): HomeModel => ({
  area,
  beds,
  livings: 2,
  wc: beds + 1,
  plans: [getPlanFileName('ground', 1, variant), getPlanFileName('upper', beds - 1, variant)],
});

const createPlot = (area: number): HomeModel => ({ area, beds: 0, livings: 0, wc: 0, plans: [] });

const models: Record<number, (random: Random) => HomeModel[]> = {
  [APARTMENT]: (random) => [
    createFlat(1, random.integer(62, 78), 1),
    createFlat(2, random.integer(96, 118), 2),
    createFlat(3, random.integer(134, 158), 3),
    createFlat(3, random.integer(160, 176), 4),
    createFlat(4, random.integer(184, 214), 5),
  ],
  [FLOOR]: (random) => [
    createFlat(4, random.integer(205, 235), 6),
    createFlat(5, random.integer(240, 275), 7),
  ],
  [VILLA]: (random) => [
    createVilla(4, random.integer(236, 268), 1),
    createVilla(5, random.integer(288, 318), 2),
    createVilla(5, random.integer(330, 360), 3),
    createVilla(6, random.integer(380, 430), 4),
  ],
  [LAND]: (random) => [createPlot(random.pick([360, 400])), createPlot(random.pick([450, 525]))],
};

const FLATS_PER_FLOOR = 6;
const FLOORS_PER_BUILDING = 8;

function getUnitCode(category: number, index: number) {
  const number = index + 1;
  if (category === VILLA) return { code: `V-${number}`, fl: 0 };
  if (category === LAND) return { code: `L-${number}`, fl: 0 };
  if (category === FLOOR)
    return { code: `F-${Math.floor(index / 2) + 1}-${(index % 2) + 1}`, fl: (index % 2) + 1 };
  // A building holds 6 * 8 = 48 flats. Index 50 is in building B (50 / 48 rounds down to 1), on
  // floor 1 (8 % 8 + 1) and is the third flat there, so its code is B-103.
  const building = String.fromCharCode(65 + Math.floor(index / (FLATS_PER_FLOOR * FLOORS_PER_BUILDING)));
  const fl = (Math.floor(index / FLATS_PER_FLOOR) % FLOORS_PER_BUILDING) + 1;
  return { code: `${building}-${fl}0${(index % FLATS_PER_FLOOR) + 1}`, fl };
}

export function createHomes(random: Random, category: number, count: number, priceLevel: number): Home[] {
  // The models are drawn once per call, so homes with the same model share one area. A category
  // without models gives an empty list, and its homes become plots of 400.
  const offeredModels = models[category]?.(random) ?? [];
  const rate = (categoryMarkets[category]?.rate ?? 5000) * priceLevel;
  return Array.from({ length: count }, (_, index) => {
    const { code, fl } = getUnitCode(category, index);
    const model =
      offeredModels[
        category === APARTMENT ? index % offeredModels.length : random.integer(0, offeredModels.length - 1)
      ];
    const { area = 100, ...rooms } = model ?? createPlot(400);
    // The price per meter falls with the area and rises with the floor.
    const price = area * rate * (1.12 - area / 2500) * (1 + fl * 0.008);
    return { code, category, fl, area, ...rooms, price: Math.round(price / 5000) * 5000 };
  });
}
