import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { getWindowScale } from '@/platform/window';
import { useSlideIn } from '../motion';
import { addToastHost, type ShownToast } from './currentToast';
import { findToastPosition } from './findToastPosition';
import { measureToastObstacles, measureVerticalSpan } from './obstacles';
import { toastConfig } from './toastConfig';

// Milliseconds between checks of the toast's position. There is no event for everything that can move on a
// screen.
const UPDATE_INTERVAL = 300;

type ViewRef = RefObject<View | null>;

interface TarvikToastProviderProps {
  /** The sheet of a drawer, which toasts must stay above. */
  sheet?: ViewRef;
  /** Height of the navigation bar, if it covers the parent. */
  navigationBarHeight?: number;
}

export function TarvikToastProvider({ sheet, navigationBarHeight = 0 }: TarvikToastProviderProps) {
  const container = useRef<View>(null);
  const [currentToast, setCurrentToast] = useState<ShownToast>();
  useEffect(() => addToastHost(setCurrentToast), []);

  return (
    <View
      ref={container}
      style={[styles.layer, { bottom: navigationBarHeight }]}
      accessibilityLiveRegion="polite"
    >
      {currentToast && (
        <RisingToast key={currentToast.text} toast={currentToast} container={container} sheet={sheet} />
      )}
    </View>
  );
}

// Returns a position where the toast covers no button or bar, and is not covered by the keyboard.
function useFreeToastPosition(container: ViewRef, sheet?: ViewRef) {
  const toastRef = useRef<View>(null);
  const [bottom, setBottom] = useState(() => findToastPosition(0, { top: 0, bottom: 0 }, []));
  useEffect(() => {
    let isMounted = true;
    async function updatePosition() {
      if (!container.current || !toastRef.current) return;
      const [area, { top, bottom }, obstacles, drawer] = await Promise.all([
        measureVerticalSpan(container.current),
        measureVerticalSpan(toastRef.current),
        measureToastObstacles(),
        sheet?.current ? measureVerticalSpan(sheet.current) : undefined,
      ]);
      const keyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
      // The toast must not cover the focused text input. Skips an input that was removed, because measuring
      // it would never finish.
      const field = keyboard && TextInput.State.currentlyFocusedInput();
      if (field?.isConnected) obstacles.push(await measureVerticalSpan(field));
      const keyboardTop = keyboard ? keyboard.screenY / getWindowScale() : area.bottom;
      const visibleBottom = Math.min(area.bottom, keyboardTop);
      const offset = findToastPosition(
        bottom - top,
        { top: area.top, bottom: visibleBottom },
        obstacles,
        drawer,
      );
      if (isMounted) setBottom(area.bottom - visibleBottom + offset);
    }
    updatePosition();
    const timer = setInterval(updatePosition, UPDATE_INTERVAL);
    return () => {
      isMounted = false;
      clearInterval(timer);
    };
  }, [container, sheet]);
  return { toastRef, bottom };
}

function RisingToast({
  toast,
  container,
  sheet,
}: {
  toast: ShownToast;
  container: ViewRef;
  sheet?: ViewRef;
}) {
  const position = useFreeToastPosition(container, sheet);
  const { progress, translateY } = useSlideIn(24, 220);
  return (
    <Animated.View
      style={[styles.toast, { bottom: position.bottom, opacity: progress, transform: [{ translateY }] }]}
    >
      <View ref={position.toastRef} style={styles.row}>
        {toastConfig[toast.type](toast)}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // On Android 9, React Native draws views with an elevation above all others, whatever their `zIndex`. Without
  // its own elevation, the toast would be hidden behind dialogs.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 100, elevation: 100 },
  toast: { end: 0, pointerEvents: 'box-none', position: 'absolute', start: 0 },
  row: { alignItems: 'center', pointerEvents: 'box-none' },
});
