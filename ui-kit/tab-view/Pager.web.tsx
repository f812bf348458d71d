import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';
import { prefersReducedMotion } from '../motion';
import { isRTL } from '../theme';
import { dragByMouse } from './dragByMouse';
import type { PagerProps } from './Pager';

const SETTLED = 100;

// A tab's page may hold nothing else that the keyboard can reach.
const panelOf = (title?: string) =>
  title === undefined ? undefined : { role: 'tabpanel', 'aria-label': title, tabIndex: 0 };

const findButton = (page?: Element) => page?.querySelector<HTMLElement>('[role=button]');

/** The browser's own scrolling moves the pages, with a finger as on a phone. */
export function Pager({ titles, pages, index, onSwipe, swipeEnabled = true }: PagerProps) {
  const strip = useRef<HTMLDivElement>(null);
  const shown = useRef(index);
  const isHeld = useRef(false);
  const isUserMoving = useRef(false);
  const takesFocus = useRef(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const element = strip.current;
    if (!element) return;
    const show = (behavior: ScrollBehavior) =>
      element.scrollTo({ left: index * element.clientWidth * (isRTL() ? -1 : 1), behavior });

    const isMoving = shown.current !== index;
    shown.current = index;
    if (isMoving) {
      isUserMoving.current = false;
      show(prefersReducedMotion() ? 'instant' : 'smooth');
    }
    if (takesFocus.current) findButton(element.children[index])?.focus({ preventScroll: true });
    takesFocus.current = false;

    // Covered by another screen it has no width, and loses its place.
    let width = element.clientWidth;
    const observer = new ResizeObserver(() => {
      if (element.clientWidth === width) return;
      width = element.clientWidth;
      show('instant');
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [index]);

  useEffect(() => () => clearTimeout(settling.current), []);

  // The strip comes to rest on the page, and snaps again from then on.
  function settle(page: number) {
    const element = strip.current;
    const left = page * (element?.clientWidth ?? 0) * (isRTL() ? -1 : 1);
    element?.scrollTo({ left, behavior: prefersReducedMotion() ? 'instant' : 'smooth' });
  }

  function followScrolling() {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      const element = strip.current;
      if (!element?.clientWidth || isHeld.current) return;
      element.style.scrollSnapType = 'x mandatory';
      const page = Math.round(Math.abs(element.scrollLeft) / element.clientWidth);
      if (isUserMoving.current) onSwipe(page);
      // A busy browser can stop on the way to the tab that was asked for.
      else if (page !== shown.current) settle(shown.current);
    }, SETTLED);
  }

  // Tabs have keys of their own.
  function changePageWithArrowKeys(event: KeyboardEvent) {
    const forwards = isRTL() ? 'ArrowLeft' : 'ArrowRight';
    const backwards = isRTL() ? 'ArrowRight' : 'ArrowLeft';
    const next = index + Number(event.key === forwards) - Number(event.key === backwards);
    if (titles || next === index || event.target !== findButton(strip.current?.children[index])) return;
    event.preventDefault();
    if (!pages[next]) return;
    takesFocus.current = true;
    onSwipe(next);
  }

  const noteUser = () => {
    isUserMoving.current = true;
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys are meant for the buttons inside
    <div
      ref={strip}
      onScroll={followScrolling}
      onKeyDown={changePageWithArrowKeys}
      onWheel={noteUser}
      onPointerDown={(event) => {
        noteUser();
        if (swipeEnabled) dragByMouse(event, isHeld, settle);
      }}
      style={{ ...styles.strip, overflowX: swipeEnabled ? 'auto' : 'hidden' }}
    >
      {pages.map((page, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
        <div key={position} {...panelOf(titles?.[position])} inert={position !== index} style={styles.page}>
          {page}
        </div>
      ))}
    </div>
  );
}

const styles: Record<'strip' | 'page', CSSProperties> = {
  strip: {
    display: 'flex',
    flex: '1 1 0',
    minHeight: 0,
    overflowY: 'hidden',
    scrollbarWidth: 'none',
    scrollSnapType: 'x mandatory',
  },
  page: {
    display: 'flex',
    flex: '0 0 100%',
    flexDirection: 'column',
    minWidth: 0,
    overflow: 'hidden',
    position: 'relative',
    scrollSnapAlign: 'start',
  },
};
