import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useNativeDriver } from '@/ui-kit';

/** Returns the scroll position of a screen: `y` for animations, and `offset` to read the current number. */
export function useScrollOffset(onScrolled?: (event: NativeScrollEvent) => void) {
  const [y] = useState(() => new Animated.Value(0));
  const offset = useRef(0);
  const latest = useRef(onScrolled);
  latest.current = onScrolled;

  const [onScroll] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y } } }], {
      useNativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        // The last scroll event may arrive when another screen already covers this screen. All sizes are 0
        // then, so keep the last position.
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
