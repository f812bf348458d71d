/**
 * Adds thousands separators, such as "1,250,000". A value of type number is rounded to two decimals first.
 */
export function numberWithCommas(value: string | number | null | undefined) {
  return String(typeof value === 'number' ? Number(value.toFixed(2)) : (value ?? ''))
    .replaceAll(',', '')
    .replace(/(?<![\d.])\d+/g, (digits) => digits.replace(/\B(?=(?:\d{3})+$)/g, ','));
}

export const truncateText = (text: string, max = 100) =>
  // Without the replacement, the text could end in half an emoji.
  text.length > max ? `${text.slice(0, max).replace(/[\ud800-\udbff]$/, '')}...` : text;

/** Adds the leading zero that a phone number has lost if it was stored as a number. */
export function appendZeroToPhone(phone: string | number) {
  const text = String(phone);
  return text.startsWith('5') ? `0${text}` : text;
}

export const findHashtags = (text: string | null | undefined): string[] | null =>
  text?.match(/#+[a-zA-Z0-9\u0621-\u064A_\-|()]+/g) ?? null;

/**
 * Removes Unicode marks that change the text direction. Such marks can make a link look like another address
 * than the one it opens.
 */
export const removeDirectionMarks = (text: string) => text.replace(/[\u202a-\u202e\u2066-\u2069]/g, '');

export const getFileName = (name: string) => name.replace(/\.[^.]*$/, '');

// Removes differences in spelling that a search should ignore: capitals, short vowels, and hamzas. Also
// replaces ة with ه, and ى with ي.
const normalizeForSearch = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u0621\u0640\u064b-\u065f\u0670]/g, '')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

/**
 * Returns whether a search for `searchText` finds the text. Use this for every list that is searched on the
 * device.
 */
export const matchesSearchText = (text: string, searchText: string) =>
  normalizeForSearch(text).includes(normalizeForSearch(searchText.trim()));
