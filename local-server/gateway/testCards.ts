export type Outcome = 'accepted' | 'refused' | 'expired' | 'challenged';

export interface Card {
  brand: 'MADA' | 'VISA' | 'MASTERCARD';
  /** The whole number is never kept. */
  masked: string;
  /** Year first: "3009". */
  expiry: string;
  outcome: Outcome;
}

export const madaBins = ['446404', '588845'];

// Every other card with a right check digit is accepted.
const outcomes: Record<string, Outcome> = {
  '4222222222222220': 'refused',
  '4333333333333339': 'expired',
  '4444444444444448': 'challenged',
};

function hasRightCheckDigit(number: string) {
  const digits = [...number].reverse().map(Number);
  const sum = digits.reduce((total, digit, index) => {
    const value = index % 2 ? digit * 2 : digit;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return /^\d{16}$/.test(number) && sum % 10 === 0;
}

function brandOf(number: string) {
  if (madaBins.some((bin) => number.startsWith(bin))) return 'MADA';
  if (number.startsWith('4')) return 'VISA';
  return /^[25]/.test(number) ? 'MASTERCARD' : undefined;
}

const isOver = (expiry: string) => expiry < new Date().toISOString().slice(2, 7).replace('-', '');

export function readCard(number: string, expiry: string): Card | undefined {
  const brand = brandOf(number);
  if (!brand || !hasRightCheckDigit(number) || !/^\d\d(0[1-9]|1[0-2])$/.test(expiry)) return undefined;
  return {
    brand,
    masked: `${number.slice(0, 6)}******${number.slice(-4)}`,
    expiry,
    outcome: isOver(expiry) ? 'expired' : (outcomes[number] ?? 'accepted'),
  };
}
