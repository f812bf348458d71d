import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getMotionDuration, useNativeDriver } from '@/ui-kit';

// The opacity and the movement of an element while it appears or disappears.
interface Keyframes {
  duration: number;
  opacity: readonly [from: number, to: number];
  translateX?: readonly [from: number, to: number];
  translateY?: readonly [from: number, to: number];
}

export const fadeInRight: Keyframes = { duration: 150, opacity: [0, 1], translateX: [-50, 0] };
export const fadeOutLeft: Keyframes = { duration: 150, opacity: [1, 0], translateX: [0, -50] };
export const fadeInUp: Keyframes = { duration: 150, opacity: [0, 1], translateY: [50, 0] };
export const fadeOutDown: Keyframes = { duration: 150, opacity: [1, 0], translateY: [0, 50] };

/** Plays an animation when the element appears, and again when the keyframes change. */
export function useKeyframeAnimation({
  duration,
  opacity,
  translateX = [0, 0],
  translateY = [0, 0],
}: Keyframes) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    progress.setValue(0);
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: getMotionDuration(duration),
      easing: Easing.linear,
      useNativeDriver,
    });
    run.start();
    return () => run.stop();
  }, [progress, duration, ...opacity, ...translateX, ...translateY]);

  const interpolate = (range: readonly [number, number]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [...range] });
  return {
    styles: {
      opacity: interpolate(opacity),
      transform: [{ translateX: interpolate(translateX) }, { translateY: interpolate(translateY) }],
    },
  };
}
