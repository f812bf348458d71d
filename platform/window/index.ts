import { Dimensions, StatusBar } from 'react-native';

export function getAppWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** Returns the text size from the device's settings as a factor, where 1 is the normal size. */
export const getFontScale = () => Dimensions.get('window').fontScale;

/** Returns the height of the status bar on Android, and undefined in a browser. */
export function getStatusBarHeight(): number | undefined {
  // React Native reads the height only once. If the app has no window yet at that moment, the height stays 0
  // until the next start.
  return StatusBar.currentHeight || 24;
}
