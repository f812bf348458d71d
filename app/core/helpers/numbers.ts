import { normalizeNumberInput } from '@/ui-kit';

export const convertPointsToSar = (points?: number | null) => (points ?? 0) / 100;
/**
 * Converts riyals to wallet points, which are whole hundredths of a riyal. Card payments use the same unit
 * (halalas).
 */
export const convertSarToPoints = (riyals: number) => Math.round(riyals * 100);
export const toPercentage = (rating: number) => (rating / 5) * 100;

// Matches amounts with thousands separators, such as "1,250,000".
const thousandsPattern = /^\d{1,3}([,،]\d{3})+(?=$|\.)/;

/**
 * Parses the text of a number input, or returns `undefined` if the text isn't a number. Use it for validation
 * and for submitting, so that both read the same number.
 */
export function parseNumberInput(text: string) {
  const digits = normalizeNumberInput(text).replace(thousandsPattern, (groups) => groups.replace(/\D/g, ''));
  const number = Number(digits || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
}

/** Parses a listing number in any form that users write or share: "5203869", "#5203869", "5,203,869". */
export function parseListingNumber(text: string) {
  const number = parseNumberInput(text.replace('#', '')) ?? 0;
  return Number.isInteger(number) && number > 0 ? number : undefined;
}
