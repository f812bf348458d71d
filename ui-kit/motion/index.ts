import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, type ViewStyle } from 'react-native';

export { centreInBrowser } from './centreInBrowser';

/** Browsers have no second thread for these animations and warn when asked for it. */
export const useNativeDriver = Platform.OS !== 'web';

let isReduced = false;
const keep = (reduced: boolean) => {
  isReduced = reduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(keep);
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

export const prefersReducedMotion = () => isReduced;

/** Nothing moves for a user who asked for less motion: it just arrives. */
export const motionDuration = (milliseconds: number) => (isReduced ? 0 : milliseconds);

/**
 * For what appears and slides into its place from so far below. In a browser it stands there from the
 * start: a press on what moves on under the finger is lost there.
 */
export function useSlideIn(points: number, duration = 280) {
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(shown, {
      toValue: 1,
      duration: motionDuration(duration),
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start();
  }, [shown, duration]);
  const distance = Platform.OS === 'web' ? 0 : points;
  return { shown, translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) };
}

/**
 * For what is dragged sideways: a browser would take the finger for its own scrolling, and tell of
 * its way late and out of order.
 */
export const draggedSideways = { touchAction: 'pan-y' } as ViewStyle;
