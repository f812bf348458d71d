export { colors, getBackgroundColor, getColorShade, transparentColor, twoToneBackground } from './colors';
export { Dimensions, getSize } from './dimensions';
export { getStorybookRtl, isRTL } from './direction';
export { radius, rounded, shadows } from './shape';
export { spacing, step } from './spacing';
export { bg, border, layout, opacity, size } from './styles';
export {
  type FontWeight,
  fontFamilyMapping,
  shouldAdjustFontFit,
  type TextType,
  textStyleMapping,
} from './typography';
