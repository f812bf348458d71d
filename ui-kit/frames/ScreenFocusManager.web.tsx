import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetIsCurrentScreen, useIsScreenCovered } from '../handle';
import { type FocusPosition, getPositionInFocusOrder, restoreFocus, tryToFocus } from './focusPosition';

// Safari before version 17.4 has no `checkVisibility`. There, check the element's boxes and style instead.
const isVisible = (element: Element) =>
  element.checkVisibility?.({ visibilityProperty: true }) ??
  (element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible');

/**
 * Focuses the heading of a new screen. When the user returns to a screen, focuses the same element as before.
 * When the focused element disappears, focuses an element next to it.
 */
export function ScreenFocusManager({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  // The last focused element of the screen and of each dialog above the screen. If a dialog has closed by the
  // time the user returns, the screen's own element gets the focus.
  const focusPositions = useRef<FocusPosition[]>([]);
  const isCovered = useIsScreenCovered();
  const isCurrentScreen = useGetIsCurrentScreen();

  useEffect(() => {
    const screen = frame.current as unknown as HTMLElement | null;
    if (!screen || isCovered) return undefined;

    // Element that has the focus only because the previously focused element disappeared. For example, a
    // spinner replaces a focused button, and the focus moves to a neighboring element. When the button
    // appears again, the focus returns to the button.
    let substitute: HTMLElement | undefined;
    let isRestoring = false;
    const rememberFocus = ({ target }: FocusEvent) => {
      if (isRestoring || !isCurrentScreen()) return;
      const position = getPositionInFocusOrder(target as HTMLElement, screen);
      const otherPositions = focusPositions.current.filter(
        ({ container }) => container !== position.container && container.isConnected,
      );
      focusPositions.current = [...otherPositions, position];
    };
    const findLastPosition = () => focusPositions.current.findLast(({ container }) => isVisible(container));
    const hasFocus = () => {
      const focused = document.activeElement;
      const isOnThisScreen = focused && (screen.contains(focused) || focused.closest('[aria-modal]'));
      if (isOnThisScreen && focused !== substitute && isVisible(focused)) return true;
      // Don't restore the focus if the last focused element is still visible. The user has then removed the
      // focus on purpose.
      const position = findLastPosition();
      return position && isVisible(position.element);
    };
    const restoreLastFocus = () => {
      const position = findLastPosition();
      isRestoring = true;
      substitute = position && restoreFocus(position);
      isRestoring = false;
      return substitute;
    };
    const ensureFocus = () => {
      if (hasFocus() || restoreLastFocus()) return;
      const heading = screen.querySelector('h1');
      if (heading) tryToFocus(heading);
    };

    document.addEventListener('focusin', rememberFocus);
    if (!restoreLastFocus()) ensureFocus();
    const observer = new MutationObserver(ensureFocus);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      observer.disconnect();
      document.removeEventListener('focusin', rememberFocus);
    };
  }, [isCovered, isCurrentScreen]);

  return (
    <View ref={frame} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
