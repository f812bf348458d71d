export interface ScreenPoint {
  x: number;
  y: number;
}

const directions = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] } as const;
type Arrow = keyof typeof directions;

const isArrow = (key: string): key is Arrow => key in directions;
const findButton = (element?: Element) => element?.querySelector<HTMLElement>('[role=button]') ?? undefined;

/**
 * Returns the index of the nearest point in the arrow's direction. If several points lie at the same place,
 * the right and down arrows visit each of them.
 */
export function findNeighborIndex(fromIndex: number, arrow: Arrow, points: ScreenPoint[]): number {
  const [directionX, directionY] = directions[arrow];
  const { x = 0, y = 0 } = points[fromIndex] ?? {};
  let nearestIndex = fromIndex;
  let shortestDistance = Number.POSITIVE_INFINITY;
  points.forEach((point, index) => {
    const distanceAhead = (point.x - x) * directionX + (point.y - y) * directionY;
    const distanceAside = Math.abs((point.x - x) * directionY + (point.y - y) * directionX);
    const distance = Math.hypot(distanceAhead, distanceAside);
    const isCandidate =
      distance === 0
        ? (index - fromIndex) * (directionX + directionY) > 0
        : distanceAhead > 0 && distanceAhead >= distanceAside;
    if (isCandidate && distance < shortestDistance) {
      nearestIndex = index;
      shortestDistance = distance;
    }
  });
  return nearestIndex;
}

/**
 * Lets the Tab key stop at only one marker, and arrow keys move between markers. Otherwise users would have
 * to press Tab once for each marker to get past the map.
 */
export function createRovingTabIndex(host: HTMLElement, getVisibleMarkers: () => [Element, ScreenPoint][]) {
  let tabStop: HTMLElement | undefined;
  const setTabStop = (button?: HTMLElement) => {
    if (tabStop) tabStop.tabIndex = -1;
    tabStop = button;
    if (tabStop) tabStop.tabIndex = 0;
  };
  const getPressableMarkers = () => getVisibleMarkers().filter(([element]) => findButton(element));

  host.addEventListener('focusin', ({ target }) => setTabStop(target as HTMLElement));
  host.addEventListener('keydown', (event) => {
    if (!isArrow(event.key)) return;
    // Arrow keys move between markers here. Prevent them from also moving the map.
    event.preventDefault();
    event.stopPropagation();
    const pressableMarkers = getPressableMarkers();
    const fromIndex = pressableMarkers.findIndex(([element]) => element.contains(event.target as Node));
    const neighborIndex = findNeighborIndex(
      fromIndex,
      event.key,
      pressableMarkers.map(([, point]) => point),
    );
    findButton(pressableMarkers[neighborIndex]?.[0])?.focus();
  });

  return {
    onMarkerShown(element: Element) {
      if (!tabStop) setTabStop(findButton(element));
    },
    onMarkerHidden(element: Element) {
      if (element.contains(tabStop ?? null)) setTabStop(findButton(getPressableMarkers()[0]?.[0]));
    },
  };
}
