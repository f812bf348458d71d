import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useNativeDriver } from '@/ui-kit';

/** How far a page is scrolled: `y` for what moves along, `offset` for what reads it. */
export function useScrollOffset(report?: (event: NativeScrollEvent) => void) {
  const [y] = useState(() => new Animated.Value(0));
  const offset = useRef(0);
  const latest = useRef(report);
  latest.current = report;

  const [onScroll] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y } } }], {
      useNativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        // The last event of a scroll may come when another screen covers the page already.
        // Everything measures 0 then, but the page keeps its place.
        if (nativeEvent.layoutMeasurement.height === 0) {
          y.setValue(offset.current);
          return;
        }
        offset.current = nativeEvent.contentOffset.y;
        latest.current?.(nativeEvent);
      },
    }),
  );
  return { y, offset, onScroll };
}
