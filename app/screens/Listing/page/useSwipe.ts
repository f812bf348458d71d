import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { Dimensions, draggedSideways, motionDuration, useNativeDriver } from '@/ui-kit';

const THRESHOLD = 50;
// Milliseconds for the page's whole width.
const SLIDE = 180;

interface Swipe {
  onNext?: () => void;
  onPrev?: () => void;
}

/** Moves the page with the finger: to the left lies the next listing, to the right the previous one. */
export function useSwipe(steps: Swipe) {
  const [translateX] = useState(() => new Animated.Value(0));
  const current = useRef(steps);
  useEffect(() => {
    current.current = steps;
  });

  const [responder] = useState(() => {
    const stepAt = (dx: number) => (dx < 0 ? current.current.onNext : current.current.onPrev);
    const slide = (toValue: number, time = SLIDE, done?: () => void) =>
      Animated.timing(translateX, { toValue, duration: motionDuration(time), useNativeDriver }).start(done);

    function release(dx: number) {
      const step = stepAt(dx);
      if (!step || Math.abs(dx) <= THRESHOLD) return slide(0);
      // The finger has gone a part of the way.
      const left = Math.max(0, 1 - Math.abs(dx) / Dimensions.deviceWidth);
      slide(Math.sign(dx) * Dimensions.deviceWidth, left * SLIDE, step);
    }

    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy) && Boolean(stepAt(dx)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => translateX.setValue(stepAt(dx) ? dx : 0),
      onPanResponderRelease: (_, { dx }) => release(dx),
      onPanResponderTerminate: () => slide(0),
    });
  });

  return { translateX, panHandlers: responder.panHandlers, style: draggedSideways };
}
