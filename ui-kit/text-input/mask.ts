import { extractDigits, normalizeNumberInput } from './digits';

/**
 * Format of a text input. Each string is a fixed character, and each pattern matches one character that the
 * user types.
 */
export type TextMask = readonly (string | RegExp)[];

export interface MaskedText {
  plain: string;
  masked: string;
}

/**
 * Adds the fixed characters of a mask to a text. A fixed character appears only when another character
 * follows. Otherwise users could never delete it with backspace.
 */
export function applyMask(text: string, mask: TextMask): MaskedText {
  const characters = [...text];
  let plain = '';
  let masked = '';
  let pendingFixedText = '';
  for (const slot of mask) {
    if (typeof slot === 'string') {
      if (characters[0] === slot) characters.shift();
      pendingFixedText += slot;
      continue;
    }
    while (characters[0] !== undefined && !slot.test(characters[0])) characters.shift();
    const character = characters.shift();
    if (character === undefined) break;
    plain += character;
    masked += pendingFixedText + character;
    pendingFixedText = '';
  }
  return { plain, masked };
}

// Matches the fraction of a typed or pasted amount, such as ".500" in "1,250.500", ",50" in "1.250,50" or
// "1250,50", and ".7" in "12.7". Doesn't match ",567" in "1234,567": the user has just typed the "4" into
// "123,567", so the comma is still a thousands separator.
const FRACTION =
  /(?<=\d{4}|,\d{3})\.\d*|(?<=\.\d{3}),\d*|(?<=\d{4}),(?!\d{3}(?!\d))\d*|(?<=\d)\.(?!\d{3}(?!\d))\d*/g;

/** Returns the digits of an amount without its fraction. */
export const extractWholeAmountDigits = (text: string) =>
  extractDigits(normalizeNumberInput(text).replace(FRACTION, ''));

export const addThousandsSeparators = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');
