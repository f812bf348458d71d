interface Range {
  min: number;
  max: number;
}
type Row = [minPrice: number, maxPrice: number, minArea: number, maxArea: number];

// Limits for prices (in riyals) and areas (in square meters) by category.
const bounds: Record<number, Row> = {
  1: [50, 500000, 1, 10000],
  2: [1000, 10000000000, 10, 10000000],
  3: [50000, 100000000, 50, 15000],
  4: [1000, 300000, 1, 10000],
  5: [1000, 800000, 100, 7000],
  6: [50000, 15000000, 20, 1000],
  7: [100000, 2000000000, 100, 20000],
  8: [1000, 5000000, 2, 15000],
  9: [50000, 5000000, 50, 10000],
  10: [20000, 50000000, 50, 15000],
  11: [1000, 200000, 50, 10000],
  12: [10000, 150000000, 100, 10000000],
  13: [100, 350000, 50, 15000],
  14: [1500, 5000000, 20, 10000],
  15: [10000, 50000000, 10, 10000000],
  16: [10000, 150000000, 50, 20000],
  17: [80, 100000000, 10, 50000],
  18: [100, 5000, 20, 10000],
  19: [100, 50000, 1, 1000],
  20: [1000, 100000000, 2, 10000],
  21: [50, 500000, 1, 10000],
  22: [50000, 100000000, 50, 15000],
  23: [100, 350000, 50, 15000],
};
const otherCategories: Row = [100, 100000000, 1, 10000000];

const getBounds = (categoryId: number) => bounds[categoryId] ?? otherCategories;

export function priceRangeOfCategory(categoryId: number): Range {
  const [min, max] = getBounds(categoryId);
  return { min, max };
}

export function areaRangeOfCategory(categoryId: number): Range {
  const [, , min, max] = getBounds(categoryId);
  return { min, max };
}

/** `comparison` is -1 if the value is below the range, 1 if it is above, and 0 if it is inside. */
export type RangeCheck = Range & { comparison: -1 | 0 | 1 };

export function validateRange(value: number, { min, max }: Range): RangeCheck {
  const comparison = value < min ? -1 : value > max ? 1 : 0;
  return { comparison, min, max };
}

export const validatePriceRange = (price: number, categoryId: number) =>
  validateRange(price, priceRangeOfCategory(categoryId));

export const validateAreaRange = (area: number, categoryId: number) =>
  validateRange(area, areaRangeOfCategory(categoryId));
