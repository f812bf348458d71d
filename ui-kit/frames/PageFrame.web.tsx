import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCovered, useIsCurrentScreen } from '../handle';

// A drawer that led to the next page may be gone: then what had opened it is the place.
const KEPT = 5;

const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true });

/** Gives the focus to a new page's heading, and on the way back to whatever had it. */
export function PageFrame({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const places = useRef<HTMLElement[]>([]);
  const isCovered = useIsCovered();
  const isCurrentScreen = useIsCurrentScreen();

  useEffect(() => {
    const page = frame.current as unknown as HTMLElement | null;
    if (!page || isCovered) return undefined;

    const giveToHeading = () => {
      const heading = page.querySelector('h1');
      if (!heading) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    };
    const headings = new MutationObserver(giveToHeading);
    const note = ({ target }: FocusEvent) => {
      if (!isCurrentScreen()) return;
      headings.disconnect();
      places.current = [...places.current.filter(isSeen), target as HTMLElement].slice(-KEPT);
    };
    document.addEventListener('focusin', note);

    const place = places.current.findLast(isSeen);
    const focused = document.activeElement;
    // A field or a dialog of the page's own may have taken it already.
    const isTaken = focused && isSeen(focused) && (page.contains(focused) || focused.closest('[aria-modal]'));
    if (place) place.focus({ preventScroll: true });
    else if (!isTaken) {
      // The page may still be loading.
      headings.observe(page, { childList: true, subtree: true });
      giveToHeading();
    }
    return () => {
      headings.disconnect();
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
