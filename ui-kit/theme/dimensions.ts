import { PixelRatio } from 'react-native';
import { getAppWindowSize } from '@/platform/window';

const { width, height } = getAppWindowSize();
const sizeRatio = width / 360;

/**
 * Sizes of the window, measured once at startup. The app is designed for a 360 dp wide window. `sizeRatio` is
 * the window width divided by 360.
 */
export const Dimensions = {
  deviceWidth: width,
  deviceHeight: height,
  scale: PixelRatio.get(),
  sizeRatio,
  fieldHeight: 42 * sizeRatio,
  fieldMarginBottom: 12,
} as const;

const round = (value: number) => Number(value.toFixed(2));

/**
 * Scales a size, designed for a 360 dp wide window, to the actual window. The scaled width is always a whole
 * percentage of the window width.
 */
export function getSize(width: number, height = 1, base: number = Dimensions.deviceWidth) {
  const aspectRatio = round(width / height);
  const scaled = round(width / 360) * base;
  return { width: scaled, height: round(scaled / aspectRatio), aspectRatio };
}
