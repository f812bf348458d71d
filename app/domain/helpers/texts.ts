/** Separates thousands in the whole part; digits after the decimal point stay together. */
export function numberWithCommas(value: string | number | null | undefined) {
  return String(value ?? '')
    .replaceAll(',', '')
    .replace(/(?<![\d.])\d+/g, (digits) => digits.replace(/\B(?=(?:\d{3})+$)/g, ','));
}

export const truncateText = (text: string, max = 100) =>
  text.length > max ? `${text.slice(0, max)}...` : text;

/** Numbers that were stored as numbers have lost their leading zero. */
export function appendZeroToPhone(phone: string | number) {
  const text = String(phone);
  return text.startsWith('5') ? `0${text}` : text;
}

export const findHashtags = (text: string | null | undefined): string[] | null =>
  text?.match(/#+[a-zA-Z0-9\u0621-\u064A_\-|()]+/g) ?? null;

export const getFileName = (name: string) => name.replace(/\.[^.]*$/, '');
