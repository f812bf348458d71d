const STOPS = 'h1, [tabindex], input, textarea';
// A text field would open a phone's keyboard. Without a role are the marks that hold the focus in a dialog.
const NEIGHBOURS = 'h1, [tabindex="0"]:not(input, textarea, [role=none])';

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

/** Gives the focus back, or to what is now next to the place; tells what has it then. */
export function returnTo({ element, layer, stops }: FocusPlace): HTMLElement | undefined {
  if (element.isConnected && giveFocus(element)) return element;
  const now = stopsIn(layer);
  const isLeft = (stop: HTMLElement) => now.includes(stop);
  const index = stops.indexOf(element);
  // Where nothing is left, another page has come: its heading tells which.
  if (index < 0 || !stops.some(isLeft)) return undefined;
  const before = stops.slice(0, index).findLast(isLeft);
  const place = before ? now.indexOf(before) + 1 : 0;
  return [...now.slice(place), ...now.slice(0, place).reverse()].find(
    (stop) => stop.matches(NEIGHBOURS) && giveFocus(stop),
  );
}
