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

// A point before three digits separates thousands. Any other one begins a fraction, and so does
// one after four digits in a row.
const FRACTION = /(?<=\d{4})\..*|\.(?!\d{3}(?!\d)).*/;

/** Whole amounts only: a fraction is left out, not written behind the number. */
export function applyCurrencyMask(text: string): MaskedText {
  const plain = onlyDigits(plainNumber(text).replace(FRACTION, ''));
  return { plain, masked: plain.replace(/\B(?=(\d{3})+$)/g, ',') };
}
