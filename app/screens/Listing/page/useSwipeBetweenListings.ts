import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getWindowScale } from '@/platform/window';
import { Dimensions, getMotionDuration, horizontalDragStyle, useNativeDriver } from '@/ui-kit';

const THRESHOLD = 50;
// Duration in milliseconds of a slide over the full screen width.
const SLIDE_DURATION = 180;

interface SwipeHandlers {
  onNext?: () => void;
  onPrev?: () => void;
}

/** Moves the screen with the finger. Swiping left calls `onNext`, swiping right calls `onPrev`. */
export function useSwipeBetweenListings(handlers: SwipeHandlers) {
  const [translateX] = useState(() => new Animated.Value(0));
  const latestHandlers = useRef(handlers);
  useEffect(() => {
    latestHandlers.current = handlers;
  });

  const [responder] = useState(() => {
    const getHandler = (dx: number) =>
      dx < 0 ? latestHandlers.current.onNext : latestHandlers.current.onPrev;
    const slide = (toValue: number, time = SLIDE_DURATION, done?: () => void) =>
      Animated.timing(translateX, { toValue, duration: getMotionDuration(time), useNativeDriver }).start(
        done,
      );

    function release(dx: number) {
      const handler = getHandler(dx);
      if (!handler || Math.abs(dx) <= THRESHOLD) return slide(0);
      // How far the listing still has to move to leave the screen, as a fraction of the screen width.
      const remaining = Math.max(0, 1 - Math.abs(dx) / getWindowScale() / Dimensions.deviceWidth);
      slide(Math.sign(dx) * Dimensions.deviceWidth, remaining * SLIDE_DURATION, handler);
    }

    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy) && Boolean(getHandler(dx)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => translateX.setValue(getHandler(dx) ? dx / getWindowScale() : 0),
      onPanResponderRelease: (_, { dx }) => release(dx),
      onPanResponderTerminate: () => slide(0),
    });
  });

  // Moves the page back at once. `setValue` isn't enough: React Native would still look for the buttons where
  // the page left the screen, and drop each press during which the finger moves a little.
  const [reset] = useState(() => () => {
    Animated.timing(translateX, { toValue: 0, duration: 0, useNativeDriver }).start();
  });

  return { translateX, reset, panHandlers: responder.panHandlers, style: horizontalDragStyle };
}
