import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { motionDuration, useNativeDriver } from '@/ui-kit';

interface FadeAnimation {
  side: 'left' | 'right' | 'up' | 'down';
  visible: boolean;
  duration?: number;
}

// "up" hides an element that stands at the lower edge, "down" one at the upper.
const AWAY = { left: -100, right: 1000, up: 100, down: -100 };

/**
 * Slides a floating element off the screen while it should be hidden. What is
 * hidden must take no touches: give `pointerEvents` to the element as well.
 */
export function useFadeAnimation({ side, visible, duration = 250 }: FadeAnimation) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(offset, {
      toValue: visible ? 0 : AWAY[side],
      duration: motionDuration(duration),
      useNativeDriver,
    }).start();
  }, [offset, side, visible, duration]);

  const isHorizontal = side === 'left' || side === 'right';
  return {
    styles: { transform: [isHorizontal ? { translateX: offset } : { translateY: offset }] },
    pointerEvents: visible ? ('box-none' as const) : ('none' as const),
  };
}
