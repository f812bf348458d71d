import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { useSlideIn } from '../motion';
import { findPlace } from './findPlace';
import { mountHost, type ShownToast } from './layer';
import { measure, measureObstacles } from './obstacles';
import { toastConfig } from './toastConfig';

// Screens come, load and scroll while a toast is shown, and nothing tells of all that.
const LOOK_AGAIN = 300;

type Place = RefObject<View | null>;

/** Draws the toasts; `sheet` is the drawer that they stand in, if any. */
export function TarvikToastProvider({ sheet }: { sheet?: Place }) {
  const layer = useRef<View>(null);
  const [shown, setShown] = useState<ShownToast>();
  useEffect(() => mountHost(setShown), []);

  return (
    <View ref={layer} style={styles.layer} accessibilityLiveRegion="polite">
      {shown && <RisingToast key={shown.text} toast={shown} layer={layer} sheet={sheet} />}
    </View>
  );
}

// A toast covers no button and no bar, and the keyboard covers no toast.
function useFreePlace(layer: Place, sheet?: Place) {
  const toast = useRef<View>(null);
  const [bottom, setBottom] = useState(() => findPlace(0, { top: 0, bottom: 0 }, []));
  useEffect(() => {
    let isShown = true;
    async function look() {
      if (!layer.current || !toast.current) return;
      const [area, { top, bottom }, obstacles, drawer] = await Promise.all([
        measure(layer.current),
        measure(toast.current),
        measureObstacles(),
        sheet?.current ? measure(sheet.current) : undefined,
      ]);
      const keyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
      // What is being typed there stays in sight. A field that has gone would never tell its place.
      const field = keyboard && TextInput.State.currentlyFocusedInput();
      if (field?.isConnected) obstacles.push(await measure(field));
      const foot = Math.min(area.bottom, keyboard?.screenY ?? area.bottom);
      const place = findPlace(bottom - top, { top: area.top, bottom: foot }, obstacles, drawer);
      if (isShown) setBottom(area.bottom - foot + place);
    }
    look();
    const timer = setInterval(look, LOOK_AGAIN);
    return () => {
      isShown = false;
      clearInterval(timer);
    };
  }, [layer, sheet]);
  return { toast, bottom };
}

function RisingToast({ toast, layer, sheet }: { toast: ShownToast; layer: Place; sheet?: Place }) {
  const place = useFreePlace(layer, sheet);
  const { shown, translateY } = useSlideIn(24, 220);
  return (
    <Animated.View
      style={[styles.toast, { bottom: place.bottom, opacity: shown, transform: [{ translateY }] }]}
    >
      <View ref={place.toast} style={styles.row}>
        {toastConfig[toast.type](toast)}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 100 },
  toast: { end: 0, pointerEvents: 'box-none', position: 'absolute', start: 0 },
  row: { alignItems: 'center', pointerEvents: 'box-none' },
});
