import { Platform, type TextStyle } from 'react-native';
import { isRTL } from './theme';

const isWeb = Platform.OS === 'web';

/**
 * Aligns text to the start of the reading direction. Browsers otherwise align by the first letter, which puts
 * Latin text and placeholders on the wrong side in Arabic. Android does this by itself for texts, but not for
 * text inputs: see `getTextInputAlignment`.
 */
export const alignToStart = (isWeb ? { textAlign: 'start' } : {}) as TextStyle;
export const getTextInputAlignment = (): TextStyle =>
  isWeb ? alignToStart : { textAlign: isRTL() ? 'right' : 'left' };

/**
 * Aligns and orders a text by its own language, not by the app's. Texts without letters, such as phone
 * numbers, run from left to right. Browsers do this by themselves.
 */
export const alignByLanguage = (text: string): TextStyle =>
  isWeb
    ? { textAlign: 'auto' }
    : { direction: /^\P{L}*[\u0620-\u064A\u066E-\u06D3]/u.test(text) ? 'rtl' : 'ltr' };

/**
 * Keeps the content of a view from left to right in both languages. Always combine with `leftToRightStyle`:
 * browsers need the prop, Android needs the style.
 */
export const leftToRightProps: object = isWeb ? { dir: 'ltr' } : {};
export const leftToRightStyle: { direction?: 'ltr' } = isWeb ? {} : { direction: 'ltr' };

/**
 * Keeps the dots of a placeholder such as "Search..." at its end. In Arabic, browsers would show the dots
 * before the first word, unless an invisible right-to-left mark follows.
 */
export const keepEllipsisAtEnd = (placeholder?: string) =>
  isWeb && placeholder?.endsWith('.') ? `${placeholder}\u200f` : placeholder;
