import { Dimensions, StatusBar, type View } from 'react-native';

export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** None in a browser. */
export function statusBarHeight(): number | undefined {
  // First asked for before the window stands, the library answers 0 until the next start.
  return StatusBar.currentHeight || 24;
}

type Report = (x: number, y: number, width: number, height: number) => void;

/**
 * From the window's corner, as the places of fingers and of the keyboard are told. The library's own
 * counts from below the status bar.
 */
export const measureInWindow = (view: View, report: Report) =>
  view.measure((_x, _y, width, height, left, top) => report(left, top, width, height));
