import type { PointerEvent } from 'react';

const CLICK = 5;
// A page turns when this part of it has been pulled away.
const TURN = 0.15;

/** A finger scrolls the strip by itself, a mouse has to be helped. */
export function dragByMouse(
  event: PointerEvent<HTMLElement>,
  isHeld: { current: boolean },
  settle: (page: number) => void,
) {
  if (event.pointerType !== 'mouse' || event.button !== 0) return;
  const strip = event.currentTarget;
  const start = { x: event.clientX, left: strip.scrollLeft };
  const pageAt = (left: number) => Math.abs(left) / strip.clientWidth;
  let isDragged = false;

  const move = ({ clientX }: globalThis.PointerEvent) => {
    isDragged ||= Math.abs(clientX - start.x) > CLICK;
    if (!isDragged) return;
    isHeld.current = true;
    strip.style.scrollSnapType = 'none';
    strip.scrollLeft = start.left - (clientX - start.x);
  };
  const end = () => {
    removeEventListener('pointermove', move);
    isHeld.current = false;
    if (!isDragged) return;
    // What lies under the mouse was pulled, not pressed.
    const swallow = (click: Event) => click.stopPropagation();
    addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => removeEventListener('click', swallow, true));
    const first = Math.round(pageAt(start.left));
    const pulled = pageAt(strip.scrollLeft) - first;
    settle(first + (Math.abs(pulled) > TURN ? Math.sign(pulled) : 0));
  };
  addEventListener('pointermove', move);
  addEventListener('pointerup', end, { once: true });
}
