import { Dimensions } from 'react-native';

/**
 * As wide as the widest phones. In a wider browser the app stands in a frame of this width, which
 * is the window as far as the app knows.
 */
export const FRAME_WIDTH = 430;

export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Math.min(width, FRAME_WIDTH), height };
}

export const textScale = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;

export function statusBarHeight(): number | undefined {
  return undefined;
}
