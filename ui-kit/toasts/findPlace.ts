import type { Span } from './obstacles';

const USUAL = 80;
const GAP = 8;

/**
 * How far above the foot of `area` a toast stands: at its usual place, or where that is taken at
 * the very foot, or else just over a button or bar. A page full of buttons has no free place. Where
 * a drawer leaves room above its `sheet`, the toast stands there.
 */
export function findPlace(height: number, area: Span, obstacles: readonly Span[], sheet?: Span) {
  if (sheet && sheet.top - area.top >= height + 2 * GAP) return area.bottom - sheet.top + GAP;
  const usual = area.bottom - USUAL;
  const highest = area.top + (area.bottom - area.top) / 4 + height;
  const solid = obstacles.filter(({ top, bottom }) => bottom > top);
  const lowest = area.bottom - GAP;
  const isFree = (foot: number) =>
    foot >= highest &&
    foot <= lowest &&
    solid.every(({ top, bottom }) => top - GAP >= foot || bottom + GAP <= foot - height);

  const over = solid.map(({ top }) => top - GAP).sort((one, other) => other - one);
  return area.bottom - ([usual, lowest, ...over].find(isFree) ?? usual);
}
