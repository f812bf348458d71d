import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { motionDuration, useNativeDriver } from '@/ui-kit';

interface PositionAnimation {
  from: number;
  to: number;
  side: 'left' | 'right' | 'up' | 'down';
  /** True holds the element at `from`, false moves it to `to`. */
  animate: boolean;
  duration?: number;
}

export function usePositionAnimation({ from, to, side, animate, duration = 250 }: PositionAnimation) {
  const [offset] = useState(() => new Animated.Value(from));
  const target = animate ? from : to;

  useEffect(() => {
    const run = Animated.timing(offset, {
      toValue: target,
      duration: motionDuration(duration),
      useNativeDriver,
    });
    run.start();
    return () => run.stop();
  }, [offset, target, duration]);

  const isHorizontal = side === 'left' || side === 'right';
  return { styles: { transform: [isHorizontal ? { translateX: offset } : { translateY: offset }] } };
}
