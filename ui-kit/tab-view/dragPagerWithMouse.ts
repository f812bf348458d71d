import type { PointerEvent } from 'react';

const MAX_CLICK_MOVEMENT = 5;
// The page changes after a drag over this fraction of its width.
const MIN_DRAG = 0.15;

/** Lets users drag the pages with a mouse. Browsers scroll by dragging only with touch. */
export function dragPagerWithMouse(
  event: PointerEvent<HTMLElement>,
  isDragged: { current: boolean },
  scrollToPage: (strip: HTMLElement, page: number) => void,
) {
  if (event.pointerType !== 'mouse' || event.button !== 0) return;
  const strip = event.currentTarget;
  const start = { x: event.clientX, left: strip.scrollLeft };
  const toPages = (left: number) => Math.abs(left) / strip.clientWidth;
  let hasMoved = false;

  const move = ({ clientX }: globalThis.PointerEvent) => {
    hasMoved ||= Math.abs(clientX - start.x) > MAX_CLICK_MOVEMENT;
    if (!hasMoved) return;
    isDragged.current = true;
    strip.style.scrollSnapType = 'none';
    strip.scrollLeft = start.left - (clientX - start.x);
  };
  const end = () => {
    removeEventListener('pointermove', move);
    isDragged.current = false;
    if (!hasMoved) return;
    // Ignores the click that the browser sends after a drag.
    const stopClick = (click: Event) => click.stopPropagation();
    addEventListener('click', stopClick, { capture: true, once: true });
    setTimeout(() => removeEventListener('click', stopClick, true));
    const startPage = Math.round(toPages(start.left));
    const draggedPages = toPages(strip.scrollLeft) - startPage;
    scrollToPage(strip, startPage + (Math.abs(draggedPages) > MIN_DRAG ? Math.sign(draggedPages) : 0));
  };
  addEventListener('pointermove', move);
  addEventListener('pointerup', end, { once: true });
}
