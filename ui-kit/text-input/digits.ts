const EASTERN_DIGITS = /[\u0660-\u0669\u06f0-\u06f9]/g;

/** Replaces Arabic-Indic and Persian digits with 0 to 9. */
export function toLatinDigits(text: string): string {
  return text.replace(EASTERN_DIGITS, (digit) => String(digit.charCodeAt(0) & 0xf));
}

export function extractDigits(text: string): string {
  return toLatinDigits(text).replace(/\D/g, '');
}

/**
 * Returns a typed or pasted number with the digits 0 to 9 and a decimal point. Removes spaces, text direction
 * marks, Arabic thousands separators, and the plus sign of a country code.
 */
export function normalizeNumberInput(text: string): string {
  return toLatinDigits(text)
    .replace(/[\s\p{Cf}+٬]/gu, '')
    .replace('٫', '.');
}
