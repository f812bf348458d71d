import { AccessibilityInfo, Platform, type ViewStyle } from 'react-native';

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
 * How far from its place something begins that slides in. In a browser it stands there from the start:
 * a press on what moves on under the finger is lost there.
 */
export const slideDistance = (points: number) => (Platform.OS === 'web' ? 0 : points);

/**
 * For what is dragged sideways: a browser would take the finger for its own scrolling, and tell of
 * its way late and out of order.
 */
export const draggedSideways = { touchAction: 'pan-y' } as ViewStyle;
