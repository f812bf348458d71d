import type { TextStyle } from 'react-native';
import { colors } from './colors';
import { Dimensions } from './dimensions';

export const fontFamilyMapping = {
  light: 'Montserrat-Arabic-Light',
  regular: 'Montserrat-Arabic-Regular',
  medium: 'Montserrat-Arabic-Medium',
  semiBold: 'Montserrat-Arabic-SemiBold',
  bold: 'Montserrat-Arabic-Bold',
} as const;

export type FontWeight = keyof typeof fontFamilyMapping;

function textStyle(
  face: FontWeight,
  fontWeight: TextStyle['fontWeight'],
  fontSize: number,
  lineHeight: number,
) {
  return {
    fontFamily: fontFamilyMapping[face],
    fontSize: fontSize * Dimensions.sizeRatio,
    lineHeight: lineHeight * Dimensions.sizeRatio,
    fontStyle: 'normal' as const,
    color: colors.GRAY_07,
    ...(fontWeight ? { fontWeight } : undefined),
  };
}

export const textStyleMapping = {
  'headline-1': textStyle('bold', undefined, 40, 50),
  'headline-2': textStyle('bold', undefined, 36, 46),
  'headline-3': textStyle('bold', undefined, 32, 42),
  'headline-4': textStyle('bold', undefined, 28, 38),
  'headline-5': textStyle('bold', undefined, 24, 32),
  'headline-6': textStyle('bold', undefined, 20, 28),
  'subtitle-1': textStyle('semiBold', '600', 18, 26),
  'subtitle-2': textStyle('semiBold', '600', 16, 24),
  'subtitle-3': textStyle('semiBold', '600', 14, 22),
  'body-1': textStyle('light', '300', 14, 22),
  'body-2': textStyle('light', '300', 13, 20),
  'body-3': textStyle('light', '300', 12, 18),
  'caption-1': textStyle('light', '300', 11, 18),
  'caption-2': textStyle('light', '300', 10, 18),
  button: textStyle('regular', 'normal', 14, 22),
};

export type TextType = keyof typeof textStyleMapping;

/**
 * Returns text props that shrink the font until the text fits into `numberOfLines`. Without `numberOfLines`,
 * or if `adjustsFontSizeToFit` is false, the font doesn't shrink.
 */
export function shouldAdjustFontFit(numberOfLines?: number, adjustsFontSizeToFit = true) {
  return {
    numberOfLines,
    adjustsFontSizeToFit: numberOfLines && numberOfLines > 0 ? adjustsFontSizeToFit : undefined,
  };
}
