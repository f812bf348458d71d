import type { Form } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { TextMask } from '@/ui-kit';
import type { NewCard } from '../gateway/makePayFortPayment';

/** What the checkout's form holds. The two security codes are of two cards. */
export const emptyCard = {
  number: '',
  /** Digits, the year first. */
  expiry: '',
  code: '',
  holder: '',
  isSaved: true,
  savedCardCode: '',
};
export type CardValues = typeof emptyCard;
export type CardForm = Form<CardValues>;

const digits = (count: number) => Array.from({ length: count }, () => /\d/);
export const numberMask: TextMask = [...digits(4), '-', ...digits(4), '-', ...digits(4), '-', ...digits(4)];
export const expiryMask: TextMask = [...digits(2), ' ', '/', ' ', ...digits(2)];
export const codeMask: TextMask = digits(3);

// A card says it the other way round: no month is above 12, and no card's year is so early.
const yearFirst = (expiry: string) =>
  Number(expiry.slice(2)) > 12 ? expiry.slice(2) + expiry.slice(0, 2) : expiry;
const yearOf = (expiry: string) => yearFirst(expiry).slice(0, 2);
const monthOf = (expiry: string) => yearFirst(expiry).slice(2);

export const toNewCard = ({ number, expiry, code, isSaved }: CardValues): NewCard => ({
  number,
  code,
  isSaved,
  year: yearOf(expiry),
  month: monthOf(expiry),
});

export const checkNumber = (number: string) => number.length < 6 && strings('error_card_number_required');

// A month of this year that is over is left to the gateway to refuse.
export const checkExpiry = (expiry: string) =>
  (!monthOf(expiry) || Number(yearOf(expiry)) < new Date().getFullYear() % 100) &&
  strings('error_card_expired_required');

export const checkCode = (code: string) =>
  (code.length < 3 || code.length > 4) && strings('error_csc_required');
