import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { getMotionDuration, useNativeDriver } from '@/ui-kit';

interface FadeAnimation {
  side: 'left' | 'right' | 'up' | 'down';
  visible: boolean;
  duration?: number;
}

// How far an element moves to hide. Careful: "up" and "down" are reversed. Use "up" at the bottom of the
// screen, where the element hides by moving down. Use "down" at the top.
const HIDDEN_OFFSETS = { left: -100, right: 1000, up: 100, down: -100 };

/**
 * Slides an element off the screen while `visible` is false. Also pass the returned `pointerEvents` to the
 * element, so that it receives no touches while hidden.
 */
export function useFadeAnimation({ side, visible, duration = 250 }: FadeAnimation) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(offset, {
      toValue: visible ? 0 : HIDDEN_OFFSETS[side],
      duration: getMotionDuration(duration),
      useNativeDriver,
    }).start();
  }, [offset, side, visible, duration]);

  const isHorizontal = side === 'left' || side === 'right';
  return {
    styles: { transform: [isHorizontal ? { translateX: offset } : { translateY: offset }] },
    pointerEvents: visible ? ('box-none' as const) : ('none' as const),
  };
}
