import { Dimensions, StatusBar } from 'react-native';

export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** None in a browser. */
export function statusBarHeight(): number | undefined {
  // First asked for before the window stands, the library answers 0 until the next start.
  return StatusBar.currentHeight || 24;
}
