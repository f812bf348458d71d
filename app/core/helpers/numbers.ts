import { plainNumber } from '@/ui-kit';

export const convertPointsToSar = (points?: number | null) => (points ?? 0) / 100;
/** Whole hundredths: wallet points, and the halalas that cards are charged in. */
export const convertSarToPoints = (riyals: number) => Math.round(riyals * 100);
export const toPercentage = (rating: number) => (rating / 5) * 100;

// As amounts are written, and pasted.
const groupsOfThree = /^\d{1,3}([,،]\d{3})+(?=$|\.)/;

/** What was typed into a field for numbers, for check and sending alike. Nothing for what is no number. */
export function readNumber(text: string) {
  const digits = plainNumber(text).replace(groupsOfThree, (groups) => groups.replace(/\D/g, ''));
  const number = Number(digits || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
}

/** A listing's number as it is written and shared: "5203869", "#5203869", "5,203,869". */
export function readListingNumber(text: string) {
  const number = readNumber(text.replace('#', '')) ?? 0;
  return Number.isInteger(number) && number > 0 ? number : undefined;
}
