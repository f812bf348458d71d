/** Separates thousands in the whole part. Of a number, which may be computed, two decimals are shown. */
export function numberWithCommas(value: string | number | null | undefined) {
  return String(typeof value === 'number' ? Number(value.toFixed(2)) : (value ?? ''))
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

/** For texts with links: such a mark turns the letters after it round, and a link shows another address than it opens. */
export const withoutDirectionMarks = (text: string) => text.replace(/[\u202a-\u202e\u2066-\u2069]/g, '');

export const getFileName = (name: string) => name.replace(/\.[^.]*$/, '');

// As people type: without capitals, short vowels and hamzas, and with ه and ي for ة and ى.
const asTyped = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u0621\u0640\u064b-\u065f\u0670]/g, '')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

/** Whether a search for what was typed finds the text. Every list that is searched on the device uses it. */
export const isFoundBy = (text: string, typed: string) => asTyped(text).includes(asTyped(typed.trim()));
