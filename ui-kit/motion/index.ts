import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, type ViewStyle } from 'react-native';

export { scrollToCenterInBrowser } from './scrollToCenterInBrowser';

/** False in browsers: they can't run animations natively, and would log a warning. */
export const useNativeDriver = Platform.OS !== 'web';

let isReduced = false;
const saveSetting = (reduced: boolean) => {
  isReduced = reduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(saveSetting);
AccessibilityInfo.addEventListener('reduceMotionChanged', saveSetting);

export const prefersReducedMotion = () => isReduced;

/** Returns the duration of an animation: 0 if the user prefers reduced motion. */
export const getMotionDuration = (milliseconds: number) => (isReduced ? 0 : milliseconds);

/**
 * Animates a view that appears and slides up by `startOffset`. `progress` goes from 0 to 1. In browsers the
 * view doesn't move, because presses on a moving view get lost.
 */
export function useSlideIn(startOffset: number, duration = 280) {
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: getMotionDuration(duration),
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start();
  }, [progress, duration]);
  const distance = Platform.OS === 'web' ? 0 : startOffset;
  return { progress, translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) };
}

/**
 * Style for views that users drag sideways. Without the style, browsers treat the drag as scrolling, and
 * report touches late and in the wrong order.
 */
export const horizontalDragStyle = { touchAction: 'pan-y' } as ViewStyle;
