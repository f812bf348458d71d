import { PixelRatio } from 'react-native';
import { windowSize } from '@/platform/window';

const { width, height } = windowSize();
const sizeRatio = width / 360;

/** Measured once, when the kit loads. The design is drawn 360 wide. */
export const Dimensions = {
  deviceWidth: width,
  deviceHeight: height,
  scale: PixelRatio.get(),
  sizeRatio,
  fieldHeight: 42 * sizeRatio,
  fieldMarginBottom: 12,
} as const;

const round = (value: number) => Number(value.toFixed(2));

/** Only the ratio to the window is rounded, so sizes move in hundredths of its width. */
export function getSize(width: number, height = 1, base: number = Dimensions.deviceWidth) {
  const aspectRatio = round(width / height);
  const scaled = round(width / 360) * base;
  return { width: scaled, height: round(scaled / aspectRatio), aspectRatio };
}
