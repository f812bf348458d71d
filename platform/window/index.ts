import { Dimensions, StatusBar, useWindowDimensions } from 'react-native';

let startWidth: number | undefined;

/**
 * Returns how wide the window is compared to its width at startup. This changes when the user unfolds the
 * phone, for example. `FitToWindow` then scales the whole app by this factor. Divide lengths that are measured
 * in the window, such as the height of the keyboard, by this factor before you use them in styles.
 */
export function getWindowScale() {
  const { width } = Dimensions.get('window');
  startWidth ??= width;
  return width / startWidth;
}

/** Returns the same as `getWindowScale`, and re-renders the component when the window changes. */
export function useWindowScale() {
  useWindowDimensions();
  return getWindowScale();
}

/** Returns the size of the window as the app sees it: before `FitToWindow` scales the app. */
export function getAppWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: startWidth ?? width, height: height / getWindowScale() };
}

/** Returns the same as `getAppWindowSize`, and re-renders the component when the window changes. */
export function useAppWindowSize() {
  useWindowDimensions();
  return getAppWindowSize();
}

/** Returns the text size from the device's settings as a factor, where 1 is the normal size. */
export const getFontScale = () => Dimensions.get('window').fontScale;

/** Returns the height of the status bar on Android, and undefined in a browser. */
export function getStatusBarHeight(): number | undefined {
  // React Native reads the height only once. If the app has no window yet at that moment, the height stays 0
  // until the next start.
  return StatusBar.currentHeight || 24;
}
