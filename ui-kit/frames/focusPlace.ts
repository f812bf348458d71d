const STOPS = 'h1, [tabindex], input, textarea';
// A text field would open a phone's keyboard. Without a role are the marks that hold the focus in a dialog.
const NEIGHBOURS = 'h1, [tabindex="0"]:not(input, textarea, [role=none])';

const QUICK = 350;

let isByKey = false;
let handedOn: { to: HTMLElement; at: number } | undefined;

document.addEventListener(
  'pointerdown',
  () => {
    isByKey = false;
  },
  true,
);
document.addEventListener(
  'keydown',
  (event) => {
    isByKey = true;
    const { target, repeat, timeStamp, key } = event;
    // Pressed twice, or held, it was meant for what is gone.
    const isStray = handedOn?.to === target && (repeat || timeStamp - handedOn.at < QUICK) && key !== 'Tab';
    if (!isStray) handedOn = undefined;
    else {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  },
  true,
);

/** What had the focus, and what else could have had it on its page or in its dialog. */
export interface FocusPlace {
  element: HTMLElement;
  layer: Element;
  stops: HTMLElement[];
}

const stopsIn = (layer: Element) => [...layer.querySelectorAll<HTMLElement>(STOPS)];

export function placeOf(element: HTMLElement, page: Element): FocusPlace {
  const layer = element.closest('[aria-modal]') ?? page;
  return { element, layer, stops: stopsIn(layer) };
}

/** Tells whether it could: what is hidden or behind a dialog can't. */
export function giveFocus(element: HTMLElement) {
  if (element.matches('h1')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

/**
 * Gives the focus back, or to what is now next to the place; tells what has it then. Whoever uses a
 * finger or a mouse has no need of a neighbour, and did not ask for a phone's keyboard.
 */
export function returnTo({ element, layer, stops }: FocusPlace): HTMLElement | undefined {
  const isWanted = isByKey || !element.matches('input, textarea');
  if (isWanted && element.isConnected && giveFocus(element)) return element;
  if (!isByKey) return undefined;
  const now = stopsIn(layer);
  const isLeft = (stop: HTMLElement) => now.includes(stop);
  const index = stops.indexOf(element);
  // Where nothing is left, another page has come: its heading tells which.
  if (index < 0 || !stops.some(isLeft)) return undefined;
  const before = stops.slice(0, index).findLast(isLeft);
  const place = before ? now.indexOf(before) + 1 : 0;
  const next = [...now.slice(place), ...now.slice(0, place).reverse()].find(
    (stop) => stop.matches(NEIGHBOURS) && giveFocus(stop),
  );
  if (next) handedOn = { to: next, at: performance.now() };
  return next;
}
