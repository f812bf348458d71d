import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { getMotionDuration } from '@/ui-kit';

const INITIAL_RADIUS = 2;

/**
 * Animates the circle's radius toward the given value. Uses state, because map shapes don't accept animated
 * values.
 */
export function useAnimatedRadius(targetRadius: number) {
  const [animatedValue] = useState(() => new Animated.Value(INITIAL_RADIUS));
  const [radius, setRadius] = useState(INITIAL_RADIUS);

  useEffect(() => {
    const listener = animatedValue.addListener(({ value }) => setRadius(value));
    return () => animatedValue.removeListener(listener);
  }, [animatedValue]);

  useEffect(() => {
    const duration = getMotionDuration(400);
    const animation = Animated.timing(animatedValue, {
      toValue: targetRadius,
      duration,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [animatedValue, targetRadius]);

  return radius;
}
