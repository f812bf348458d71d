import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { getMotionDuration, useNativeDriver } from '@/ui-kit';

interface PositionAnimation {
  from: number;
  to: number;
  side: 'left' | 'right' | 'up' | 'down';
  /** False moves the element to `to`. True moves it back to `from`, despite the name of this prop. */
  animate: boolean;
  duration?: number;
}

export function usePositionAnimation({ from, to, side, animate, duration = 250 }: PositionAnimation) {
  const [offset] = useState(() => new Animated.Value(from));
  const target = animate ? from : to;

  useEffect(() => {
    const run = Animated.timing(offset, {
      toValue: target,
      duration: getMotionDuration(duration),
      useNativeDriver,
    });
    run.start();
    return () => run.stop();
  }, [offset, target, duration]);

  const isHorizontal = side === 'left' || side === 'right';
  return { styles: { transform: [isHorizontal ? { translateX: offset } : { translateY: offset }] } };
}
