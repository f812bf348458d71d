import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { motionDuration } from '@/ui-kit';

const START = 2;

/** Follows the wished radius step by step: the map draws its shapes by their values. */
export function useGrowingRadius(wished: number) {
  const [growing] = useState(() => new Animated.Value(START));
  const [radius, setRadius] = useState(START);

  useEffect(() => {
    const listener = growing.addListener(({ value }) => setRadius(value));
    return () => growing.removeListener(listener);
  }, [growing]);

  useEffect(() => {
    const duration = motionDuration(400);
    const run = Animated.timing(growing, { toValue: wished, duration, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [growing, wished]);

  return radius;
}
