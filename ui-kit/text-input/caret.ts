import { isRTL } from '../theme';

const countCharacters = (text: string) => text.replace(/[^\p{L}\p{N}.٫]/gu, '').length;

/**
 * Returns where the caret belongs in a text that was formatted while the user typed: before the same
 * characters as in the typed text.
 */
export function findCaretAfterFormatting(text: string, textAfterCaret: string) {
  const charactersAfterCaret = countCharacters(textAfterCaret);
  let caret = text.length;
  while (caret > 0 && countCharacters(text.slice(caret)) < charactersAfterCaret) caret -= 1;
  return caret;
}

/**
 * Moves a caret that is after a separator, such as the comma in "1,234", before the separator. After the comma,
 * backspace would delete only the comma, and the formatting would add it again.
 */
export function skipSeparator(text: string, caret: number) {
  let position = caret;
  while (position > 0 && countCharacters(text.charAt(position - 1)) === 0) position -= 1;
  return position;
}

/**
 * Returns where the caret belongs after a tap into a text that is written from left to right. In Arabic, such a
 * text is usually aligned to the right, and a tap beside it puts the caret before its first character, where backspace
 * does nothing. The caret belongs at the end instead.
 */
export function correctCaretAfterTap(text: string, caret: number, hasSeparators: boolean) {
  if (caret === 0 && isRTL()) return text.length;
  return hasSeparators ? skipSeparator(text, caret) : caret;
}
