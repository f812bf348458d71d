import { onlyDigits } from './digits';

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

export function applyCurrencyMask(text: string): MaskedText {
  const plain = onlyDigits(text);
  return { plain, masked: plain.replace(/\B(?=(\d{3})+$)/g, ',') };
}
