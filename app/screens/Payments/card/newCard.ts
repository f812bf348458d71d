import type { Form } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { TextMask } from '@/ui-kit';
import type { NewCard } from '../gateway/makePayFortPayment';

/** Default values of the checkout form. `code` belongs to a new card, `savedCardCode` to a saved card. */
export const emptyCardForm = {
  number: '',
  /** Four digits. Users may type the year first (YYMM), or the month first as on the card (MMYY). */
  expiry: '',
  code: '',
  holder: '',
  isSaved: true,
  savedCardCode: '',
};
export type CardFormValues = typeof emptyCardForm;
export type CardForm = Form<CardFormValues>;

const digits = (count: number) => Array.from({ length: count }, () => /\d/);
export const cardNumberMask: TextMask = [
  ...digits(4),
  '-',
  ...digits(4),
  '-',
  ...digits(4),
  '-',
  ...digits(4),
];
export const cardExpiryMask: TextMask = [...digits(2), ' ', '/', ' ', ...digits(2)];
export const securityCodeMask: TextMask = digits(3);

// Returns YYMM. Users may type MMYY as on the card: last two digits above 12 can only be a year.
const toYearFirst = (expiry: string) =>
  Number(expiry.slice(2)) > 12 ? expiry.slice(2) + expiry.slice(0, 2) : expiry;
const getExpiryYear = (expiry: string) => toYearFirst(expiry).slice(0, 2);
const getExpiryMonth = (expiry: string) => toYearFirst(expiry).slice(2);

export const toNewCard = ({ number, expiry, code, isSaved }: CardFormValues): NewCard => ({
  number,
  code,
  isSaved,
  year: getExpiryYear(expiry),
  month: getExpiryMonth(expiry),
});

export const getCardNumberError = (number: string) =>
  number.length < 6 && strings('error_card_number_required');

// Checks that the date contains a month and that its year isn't over. Doesn't compare the month, because the
// payment gateway declines a card that expired earlier this year.
export const getCardExpiryError = (expiry: string) =>
  (!getExpiryMonth(expiry) || Number(getExpiryYear(expiry)) < new Date().getFullYear() % 100) &&
  strings('error_card_expired_required');

export const getSecurityCodeError = (code: string) =>
  (code.length < 3 || code.length > 4) && strings('error_csc_required');
