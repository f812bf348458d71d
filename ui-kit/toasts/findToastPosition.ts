import type { VerticalSpan } from './obstacles';

const DEFAULT_OFFSET = 80;
const GAP = 8;

/**
 * Returns the distance between a toast and the bottom of `area`. Tries the default position, then the very
 * bottom, then the space above each button or bar. If everything is covered with buttons, returns the default
 * position. With a drawer's `sheet`, the toast goes above the sheet if there is room.
 */
export function findToastPosition(
  toastHeight: number,
  area: VerticalSpan,
  obstacles: readonly VerticalSpan[],
  sheet?: VerticalSpan,
) {
  if (sheet && sheet.top - area.top >= toastHeight + 2 * GAP) return area.bottom - sheet.top + GAP;
  const defaultPosition = area.bottom - DEFAULT_OFFSET;
  const highestPosition = area.top + (area.bottom - area.top) / 4 + toastHeight;
  const visibleObstacles = obstacles.filter(({ top, bottom }) => bottom > top);
  const lowestPosition = area.bottom - GAP;
  const isFree = (position: number) =>
    position >= highestPosition &&
    position <= lowestPosition &&
    visibleObstacles.every(
      ({ top, bottom }) => top - GAP >= position || bottom + GAP <= position - toastHeight,
    );

  const positionsAboveObstacles = visibleObstacles
    .map(({ top }) => top - GAP)
    .sort((first, second) => second - first);
  return (
    area.bottom -
    ([defaultPosition, lowestPosition, ...positionsAboveObstacles].find(isFree) ?? defaultPosition)
  );
}
