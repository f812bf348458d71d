import { Dimensions, useWindowDimensions } from 'react-native';

/** Maximum width of the app, as wide as the widest phones. Wider browser windows show the app in a frame. */
export const FRAME_WIDTH = 430;

export function getAppWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Math.min(width, FRAME_WIDTH), height };
}

export function useAppWindowSize() {
  useWindowDimensions();
  return getAppWindowSize();
}

/** Always 1: in browsers, the layout adapts to the window by itself. */
export const getWindowScale = () => 1;
export const useWindowScale = getWindowScale;

export const getFontScale = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;

export function getStatusBarHeight(): number | undefined {
  return undefined;
}
