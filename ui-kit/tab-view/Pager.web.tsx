import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';
import { prefersReducedMotion } from '../motion';
import { isRTL } from '../theme';
import { dragPagerWithMouse } from './dragPagerWithMouse';
import type { PagerProps } from './Pager';

const SCROLL_END_DELAY = 100;

// Makes the page of a tab focusable. Otherwise keyboard users couldn't reach a page that contains only text.
const getPanelProps = (title?: string) =>
  title === undefined ? undefined : { role: 'tabpanel', 'aria-label': title, tabIndex: 0 };

function scrollToPage(
  strip: HTMLElement,
  page: number,
  behavior: ScrollBehavior = prefersReducedMotion() ? 'instant' : 'smooth',
) {
  strip.scrollTo({ left: page * strip.clientWidth * (isRTL() ? -1 : 1), behavior });
}

const findButton = (page?: Element) => page?.querySelector<HTMLElement>('[role=button]');

/** Shows pages that users swipe between. Uses the browser's own scrolling. */
export function Pager({ titles, pages, index, onSwipe, swipeEnabled = true }: PagerProps) {
  const strip = useRef<HTMLDivElement>(null);
  const shownIndex = useRef(index);
  const isDragged = useRef(false);
  const isUserMoving = useRef(false);
  const shouldFocusPage = useRef(false);
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const element = strip.current;
    if (!element) return;
    const isMoving = shownIndex.current !== index;
    shownIndex.current = index;
    if (isMoving) {
      isUserMoving.current = false;
      scrollToPage(element, index);
    }
    if (shouldFocusPage.current) findButton(element.children[index])?.focus({ preventScroll: true });
    shouldFocusPage.current = false;

    // While another screen covers the pager, its width is 0, and the browser loses the scroll position. So
    // scroll to the current page again whenever the width changes.
    let width = element.clientWidth;
    const observer = new ResizeObserver(() => {
      if (element.clientWidth === width) return;
      width = element.clientWidth;
      scrollToPage(element, index, 'instant');
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [index]);

  useEffect(() => () => clearTimeout(scrollEndTimer.current), []);

  function handleScroll() {
    clearTimeout(scrollEndTimer.current);
    scrollEndTimer.current = setTimeout(() => {
      const element = strip.current;
      if (!element?.clientWidth || isDragged.current) return;
      // Turns scroll snapping on again, which is off after a drag with the mouse.
      element.style.scrollSnapType = 'x mandatory';
      const page = Math.round(Math.abs(element.scrollLeft) / element.clientWidth);
      if (isUserMoving.current) onSwipe(page);
      // Scroll again if a busy browser has stopped before it reached the pressed tab.
      else if (page !== shownIndex.current) scrollToPage(element, shownIndex.current);
    }, SCROLL_END_DELAY);
  }

  // Handles the arrow keys if the pager has no tab bar. If it has one, `root/keyboard.web.ts` handles them.
  function changePageWithArrowKeys(event: KeyboardEvent) {
    const forwards = isRTL() ? 'ArrowLeft' : 'ArrowRight';
    const backwards = isRTL() ? 'ArrowRight' : 'ArrowLeft';
    const next = index + Number(event.key === forwards) - Number(event.key === backwards);
    if (titles || next === index || event.target !== findButton(strip.current?.children[index])) return;
    event.preventDefault();
    if (!pages[next]) return;
    shouldFocusPage.current = true;
    onSwipe(next);
  }

  const markUserScroll = () => {
    isUserMoving.current = true;
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: `onKeyDown` is for the buttons inside
    <div
      ref={strip}
      onScroll={handleScroll}
      onKeyDown={changePageWithArrowKeys}
      onWheel={markUserScroll}
      onPointerDown={(event) => {
        markUserScroll();
        if (swipeEnabled) dragPagerWithMouse(event, isDragged, scrollToPage);
      }}
      style={{ ...styles.strip, overflowX: swipeEnabled ? 'auto' : 'hidden' }}
    >
      {pages.map((page, position) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
          key={position}
          {...getPanelProps(titles?.[position])}
          inert={position !== index}
          style={styles.page}
        >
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
