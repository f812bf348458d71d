import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCovered, useIsCurrentScreen } from '../handle';
import { type FocusPlace, giveFocus, placeOf, returnTo } from './focusPlace';

// Safari has `checkVisibility` since 17.4 only.
const isSeen = (element: Element) =>
  element.checkVisibility?.({ visibilityProperty: true }) ??
  (element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible');

/**
 * Gives the focus to a new page's heading, and on the way back to whatever had it. What goes away
 * under the focus hands it on to its neighbour.
 */
export function PageFrame({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  // The last one of the page and of each dialog over it: what led to the next page may be gone.
  const places = useRef<FocusPlace[]>([]);
  const isCovered = useIsCovered();
  const isCurrentScreen = useIsCurrentScreen();

  useEffect(() => {
    const page = frame.current as unknown as HTMLElement | null;
    if (!page || isCovered) return undefined;

    // Has the focus for what is gone, until the user goes on or something is in that place again:
    // many a button is a spinner for a while.
    let standIn: HTMLElement | undefined;
    let isGiving = false;
    const note = ({ target }: FocusEvent) => {
      if (isGiving || !isCurrentScreen()) return;
      const place = placeOf(target as HTMLElement, page);
      const others = places.current.filter(({ layer }) => layer !== place.layer && layer.isConnected);
      places.current = [...others, place];
    };
    const findPlace = () => places.current.findLast(({ layer }) => isSeen(layer));
    const isHeld = () => {
      const focused = document.activeElement;
      const isOurs = focused && (page.contains(focused) || focused.closest('[aria-modal]'));
      if (isOurs && focused !== standIn && isSeen(focused)) return true;
      // The user may have left it for nothing else.
      const place = findPlace();
      return place && isSeen(place.element);
    };
    const giveBack = () => {
      const place = findPlace();
      isGiving = true;
      standIn = place && returnTo(place);
      isGiving = false;
      return standIn;
    };
    const keep = () => {
      if (isHeld() || giveBack()) return;
      const heading = page.querySelector('h1');
      if (heading) giveFocus(heading);
    };

    document.addEventListener('focusin', note);
    if (!giveBack()) keep();
    const changes = new MutationObserver(keep);
    changes.observe(document.body, { childList: true, subtree: true });
    return () => {
      changes.disconnect();
      document.removeEventListener('focusin', note);
    };
  }, [isCovered, isCurrentScreen]);

  return (
    <View ref={frame} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
