const EASTERN_DIGITS = /[\u0660-\u0669\u06f0-\u06f9]/g;

/** Arabic-Indic and Persian digits as 0 to 9. */
export function toLatinDigits(text: string): string {
  return text.replace(EASTERN_DIGITS, (digit) => String(digit.charCodeAt(0) & 0xf));
}

export function onlyDigits(text: string): string {
  return toLatinDigits(text).replace(/\D/g, '');
}

/**
 * A number as it is kept, however it was typed or pasted: in the digits 0 to 9, with a point before
 * its fraction, and without blanks, marks of direction, separators of thousands and the plus of a
 * country code.
 */
export function plainNumber(text: string): string {
  return toLatinDigits(text)
    .replace(/[\s\p{Cf}+٬]/gu, '')
    .replace('٫', '.');
}
