export type PaymentOutcome = 'accepted' | 'refused' | 'expired' | 'challenged';

export interface Card {
  brand: 'MADA' | 'VISA' | 'MASTERCARD';
  /** Card number with hidden digits, e.g. "411111******1111". The full number is never stored. */
  masked: string;
  /** As YYMM, e.g. "3009". */
  expiry: string;
  outcome: PaymentOutcome;
}

export const madaBins = ['446404', '588845'];

// Cards with a fixed outcome. All other valid cards are accepted.
const outcomes: Record<string, PaymentOutcome> = {
  '4222222222222220': 'refused',
  '4333333333333339': 'expired',
  '4444444444444448': 'challenged',
};

function hasValidCheckDigit(number: string) {
  const digits = [...number].reverse().map(Number);
  const sum = digits.reduce((total, digit, index) => {
    const value = index % 2 ? digit * 2 : digit;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return /^\d{16}$/.test(number) && sum % 10 === 0;
}

function getCardBrand(number: string) {
  if (madaBins.some((bin) => number.startsWith(bin))) return 'MADA';
  if (number.startsWith('4')) return 'VISA';
  return /^[25]/.test(number) ? 'MASTERCARD' : undefined;
}

const isExpired = (expiry: string) => expiry < new Date().toISOString().slice(2, 7).replace('-', '');

export function parseCard(number: string, expiry: string): Card | undefined {
  const brand = getCardBrand(number);
  if (!brand || !hasValidCheckDigit(number) || !/^\d\d(0[1-9]|1[0-2])$/.test(expiry)) return undefined;
  return {
    brand,
    masked: `${number.slice(0, 6)}******${number.slice(-4)}`,
    expiry,
    outcome: isExpired(expiry) ? 'expired' : (outcomes[number] ?? 'accepted'),
  };
}
