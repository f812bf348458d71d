import { onlyDigits, plainNumber } from './digits';

/** Fixed characters as text, character slots as patterns. */
export type TextMask = readonly (string | RegExp)[];

export interface MaskedText {
  plain: string;
  masked: string;
}

/**
 * A fixed character appears only once something follows it; otherwise a
 * backspace could never get past it.
 */
export function applyMask(text: string, mask: TextMask): MaskedText {
  const characters = [...text];
  let plain = '';
  let masked = '';
  let pending = '';
  for (const slot of mask) {
    if (typeof slot === 'string') {
      if (characters[0] === slot) characters.shift();
      pending += slot;
      continue;
    }
    while (characters[0] !== undefined && !slot.test(characters[0])) characters.shift();
    const character = characters.shift();
    if (character === undefined) break;
    plain += character;
    masked += pending + character;
    pending = '';
  }
  return { plain, masked };
}

// A sign behind groups that the other one separates begins a fraction, as in "1,250.500" and
// "1.250,50"; so does one behind four digits in a row, and a point that is not before three. But a
// comma before three is the field's own, which moves when the next digit is drawn. The rest of a
// pasted text stays.
const FRACTION =
  /(?<=\d{4}|,\d{3})\.\d*|(?<=\.\d{3}),\d*|(?<=\d{4}),(?!\d{3}(?!\d))\d*|(?<=\d)\.(?!\d{3}(?!\d))\d*/g;

/** Whole amounts only: a fraction is left out, not written behind the number. */
export const wholeAmount = (text: string) => onlyDigits(plainNumber(text).replace(FRACTION, ''));

export const inGroups = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');
