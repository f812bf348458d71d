import { Dimensions, StatusBar } from 'react-native';

export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** How many times as large as usual the reader wants all texts. */
export const textScale = () => Dimensions.get('window').fontScale;

/** None in a browser. */
export function statusBarHeight(): number | undefined {
  // First asked for before the window stands, the library answers 0 until the next start.
  return StatusBar.currentHeight || 24;
}
