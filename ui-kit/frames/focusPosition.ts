const FOCUSABLE = 'h1, [tabindex], input, textarea';
// Elements that can get the focus when the focused element disappears. Text fields are left out, because they
// open the keyboard on phones. Elements with `role=none` are left out, because react-native-web adds them
// only to keep the focus inside a modal.
const SUBSTITUTES = 'h1, [tabindex="0"]:not(input, textarea, [role=none])';

const MAX_DELAY = 350;

let usesKeyboard = false;
let substitute: { element: HTMLElement; time: number } | undefined;

document.addEventListener(
  'pointerdown',
  () => {
    usesKeyboard = false;
  },
  true,
);
document.addEventListener(
  'keydown',
  (event) => {
    usesKeyboard = true;
    const { target, repeat, timeStamp, key } = event;
    // When the focused element disappears, the focus moves to a substitute. If the user presses a key twice
    // quickly or holds it down, the second press was still meant for the element that disappeared. Ignore
    // this press, because it would activate the substitute.
    const isRepeatedPress =
      substitute?.element === target && (repeat || timeStamp - substitute.time < MAX_DELAY) && key !== 'Tab';
    if (!isRepeatedPress) substitute = undefined;
    else {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  },
  true,
);

/** The focused element, and all elements on the same screen or dialog that can have the focus. */
export interface FocusPosition {
  element: HTMLElement;
  container: Element;
  focusableElements: HTMLElement[];
}

const findFocusable = (container: Element) => [...container.querySelectorAll<HTMLElement>(FOCUSABLE)];

export function getPositionInFocusOrder(element: HTMLElement, screen: Element): FocusPosition {
  const container = element.closest('[aria-modal]') ?? screen;
  return { element, container, focusableElements: findFocusable(container) };
}

/**
 * Focuses an element and returns whether that worked. Fails for elements that are hidden or behind a dialog.
 */
export function tryToFocus(element: HTMLElement) {
  if (element.matches('h1')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

/**
 * Focuses the previously focused element again, and returns the newly focused element. If the previous
 * element is gone, keyboard users get a neighboring element instead. For touch and mouse users, text fields
 * are never focused, because that would open the phone's keyboard.
 */
export function restoreFocus({
  element,
  container,
  focusableElements,
}: FocusPosition): HTMLElement | undefined {
  const isWanted = usesKeyboard || !element.matches('input, textarea');
  if (isWanted && element.isConnected && tryToFocus(element)) return element;
  if (!usesKeyboard) return undefined;
  const currentElements = findFocusable(container);
  const isStillThere = (candidate: HTMLElement) => currentElements.includes(candidate);
  const index = focusableElements.indexOf(element);
  // If none of the previous elements is left, a new screen has opened. Return undefined, so that the caller
  // focuses the heading of the new screen.
  if (index < 0 || !focusableElements.some(isStillThere)) return undefined;
  const previousElement = focusableElements.slice(0, index).findLast(isStillThere);
  const startIndex = previousElement ? currentElements.indexOf(previousElement) + 1 : 0;
  const next = [...currentElements.slice(startIndex), ...currentElements.slice(0, startIndex).reverse()].find(
    (candidate) => candidate.matches(SUBSTITUTES) && tryToFocus(candidate),
  );
  if (next) substitute = { element: next, time: performance.now() };
  return next;
}
