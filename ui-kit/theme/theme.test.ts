import {
  getBackgroundColor,
  getColorShade,
  getSize,
  shouldAdjustFontFit,
  spacing,
  transparentColor,
} from '.';
import { bg, border } from './styles';

test.each([
  [[360, 60, 400], { width: 400, height: 66.67, aspectRatio: 6 }],
  [[162, 42, 400], { width: 180, height: 46.63, aspectRatio: 3.86 }],
  // The ratio is rounded before the width is scaled.
  [[20, 20, 360], { width: 21.6, height: 21.6, aspectRatio: 1 }],
] as const)('getSize scales %j', ([width, height, base], size) => {
  const scaled = getSize(width, height, base);
  expect(scaled.width).toBeCloseTo(size.width);
  expect(scaled).toMatchObject({ height: size.height, aspectRatio: size.aspectRatio });
});

test('colors are found by name and shade', () => {
  expect(getColorShade('blue', 12)).toBe('#02406c');
  expect(getColorShade('Gray', 0)).toBe('#edf0f1');
  expect(getColorShade('black', 3)).toBe('#000000');
  expect(getColorShade('two-tone')).toBeUndefined();
  expect(getBackgroundColor()).toEqual({ backgroundColor: '#ffffff' });
  expect(transparentColor('#000000', 0.1)).toBe('#0000001a');
  expect(transparentColor('#52b44a', 0)).toBe('#52b44a00');
});

test('bg, border, and spacing have a style for each shade and step', () => {
  expect(Object.keys(bg)).toHaveLength(56);
  expect(bg.green_5).toEqual({ backgroundColor: '#52b44a' });
  expect({ ...border.md, ...border.gray_2 }).toEqual({ borderWidth: 1, borderColor: '#d2d7df' });
  expect(spacing.px2).toEqual({ paddingHorizontal: 8 });
});

test('a text shrinks only if its number of lines is limited', () => {
  expect(shouldAdjustFontFit(2).adjustsFontSizeToFit).toBe(true);
  expect(shouldAdjustFontFit(2, false).adjustsFontSizeToFit).toBe(false);
  expect(shouldAdjustFontFit(0, true).adjustsFontSizeToFit).toBeUndefined();
});
