/** Where something stands on the screen. */
export interface Spot {
  x: number;
  y: number;
}

const sides = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] } as const;
type Arrow = keyof typeof sides;

const isArrow = (key: string): key is Arrow => key in sides;
const buttonIn = (element?: Element) => element?.querySelector<HTMLElement>('[role=button]') ?? undefined;

/** The nearest one on that side. Those on one spot follow each other: none is out of reach. */
export function nextTo(from: number, arrow: Arrow, spots: Spot[]): number {
  const [right, down] = sides[arrow];
  const { x = 0, y = 0 } = spots[from] ?? {};
  let next = from;
  let nearest = Number.POSITIVE_INFINITY;
  spots.forEach((spot, index) => {
    const ahead = (spot.x - x) * right + (spot.y - y) * down;
    const aside = Math.abs((spot.x - x) * down + (spot.y - y) * right);
    const distance = Math.hypot(ahead, aside);
    const isThere = distance === 0 ? (index - from) * (right + down) > 0 : ahead > 0 && ahead >= aside;
    if (isThere && distance < nearest) {
      next = index;
      nearest = distance;
    }
  });
  return next;
}

/**
 * The Tab key stops at one marker, and arrows lead to the others: what comes after the map would
 * else be fifty presses away.
 */
export function createTabStop(host: HTMLElement, getShown: () => [Element, Spot][]) {
  let stop: HTMLElement | undefined;
  const stopAt = (button?: HTMLElement) => {
    if (stop) stop.tabIndex = -1;
    stop = button;
    if (stop) stop.tabIndex = 0;
  };
  const getPressable = () => getShown().filter(([element]) => buttonIn(element));

  host.addEventListener('focusin', ({ target }) => stopAt(target as HTMLElement));
  host.addEventListener('keydown', (event) => {
    if (!isArrow(event.key)) return;
    // The map below would move.
    event.preventDefault();
    event.stopPropagation();
    const shown = getPressable();
    const from = shown.findIndex(([element]) => element.contains(event.target as Node));
    const next = nextTo(
      from,
      event.key,
      shown.map(([, spot]) => spot),
    );
    buttonIn(shown[next]?.[0])?.focus();
  });

  return {
    offer(element: Element) {
      if (!stop) stopAt(buttonIn(element));
    },
    leave(element: Element) {
      if (element.contains(stop ?? null)) stopAt(buttonIn(getPressable()[0]?.[0]));
    },
  };
}
