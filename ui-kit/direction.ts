import { Platform, type TextStyle } from 'react-native';
import { isRTL } from './theme';

const isWeb = Platform.OS === 'web';

/**
 * Browsers align by the first letter, so Latin text and an empty field's
 * placeholder would stand on the wrong side. Android's texts start at the
 * reading start by themselves, its fields do as browsers do.
 */
export const readingStart = (isWeb ? { textAlign: 'start' } : {}) as TextStyle;
export const fieldStart = (): TextStyle => (isWeb ? readingStart : { textAlign: isRTL() ? 'right' : 'left' });

/**
 * Keeps what is inside from left to right in both languages. Browsers take it
 * as a property, Android as a style: give both.
 */
export const leftToRight: object = isWeb ? { dir: 'ltr' } : {};
export const leftToRightStyle: { direction?: 'ltr' } = isWeb ? {} : { direction: 'ltr' };

/**
 * Browsers read an empty field from left to right, which puts an Arabic
 * placeholder's closing dots before its first word: a mark holds them back.
 */
export const holdingItsEnd = (placeholder?: string) =>
  isWeb && placeholder?.endsWith('.') ? `${placeholder}\u200f` : placeholder;
