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

    // What was left is still there. What a page that has loaded replaces is not.
    const isTaken = () => {
      const last = places.current.at(-1);
      if (last) return isSeen(last);
      // A field or a dialog of the page's own may have it from the start.
      const focused = document.activeElement;
      return focused && isSeen(focused) && (page.contains(focused) || focused.closest('[aria-modal]'));
    };
    let heading: HTMLElement | null = null;
    const giveToHeading = () => {
      const found = page.querySelector('h1');
      if (!found || found === heading) return;
      heading = found;
      if (isTaken()) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    };
    const note = ({ target }: FocusEvent) => {
      if (isCurrentScreen()) {
        places.current = [...places.current.filter(isSeen), target as HTMLElement].slice(-KEPT);
      }
    };
    document.addEventListener('focusin', note);

    places.current.findLast(isSeen)?.focus({ preventScroll: true });
    giveToHeading();
    const headings = new MutationObserver(giveToHeading);
    headings.observe(page, { childList: true, subtree: true });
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
