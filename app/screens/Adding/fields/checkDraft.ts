import { appConfig } from '@/app/core/config';
import {
  castInputToGraphQLTypes,
  type ListingField,
  numberWithCommas,
  rentPeriods,
  validateAreaRange,
  validatePriceRange,
} from '@/app/domain';
import type { NewListingState } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';

export interface DraftError {
  message: string;
  /** The page of the form where it can be mended. */
  page: number;
}
export type DraftErrors = Record<string, DraftError>;

function isMissing({ type, errorMessage }: ListingField, value: unknown) {
  if (!errorMessage) return false;
  const isUnset = value === undefined || value === null;
  return value === 0 || (isUnset && ['dropdown', 'slider', 'taps', 'text-numeric'].includes(type));
}

const rangeChecks = { area: validateAreaRange, price: validatePriceRange };

function rangeError(id: string, value: unknown, category: number) {
  if (id !== 'area' && id !== 'price') return undefined;
  const { comparison, min, max } = rangeChecks[id](Number(value ?? 0), category);
  if (comparison < 0) return strings('error_more_than_number', { value: numberWithCommas(min - 1) });
  if (comparison > 0) return strings('error_less_than_number', { value: numberWithCommas(max + 1) });
  return undefined;
}

function commissionError(draft: NewListingState): [string, TranslationKey] | undefined {
  if (!draft.haveCommission) return undefined;
  if (!draft.commission_type) return ['commission_type', 'commission_type_required'];
  const field = draft.commission_type === 'flat' ? 'commission_amount' : 'commission_percentage';
  return typeof draft[field] === 'number' ? undefined : [field, `${field}_required`];
}

// Who pays in more parts never pays less, and every way has those with fewer parts beside it.
const ways = [
  { count: 12, key: 'price_12_payments', needs: 'installment_4_needed_error' },
  { count: 4, key: 'price_4_payments', needs: 'installment_2_needed_error' },
  { count: 2, key: 'price_2_payments', needs: '' },
  { count: 1, key: 'price', needs: '' },
] as const;

function instalmentErrors(draft: NewListingState): [string, string][] {
  const isInParts = draft.rent_period === rentPeriods.YEARLY && draft.haveInstallments;
  if (!isInParts || typeof draft.price !== 'number') return [];
  return ways.slice(0, -1).flatMap(({ count, key, needs }, index): [string, string][] => {
    const next = ways[index + 1];
    const [total, lower] = [draft[key], draft[next?.key ?? 'price']];
    if (typeof total !== 'number') return [];
    if (typeof lower !== 'number') return needs ? [[key, strings(needs)]] : [];
    if (lower <= total) return [];
    return [[key, strings('installment_value_less_than_error', { this: count, that: next?.count })]];
  });
}

/** What is wrong with the shown values, in the order in which it is found. */
export function checkDraft(typed: NewListingState, shown: readonly ListingField[], category: number) {
  const draft = castInputToGraphQLTypes({ ...typed });
  const errors: DraftErrors = {};
  for (const field of shown) {
    const value = draft[field.id];
    const message = isMissing(field, value)
      ? field.errorMessage?.[appConfig.lang]
      : rangeError(field.id, value, category);
    if (message) errors[field.id] = { message, page: field.page };
  }
  const commission = commissionError(draft);
  if (commission) errors[commission[0]] = { message: strings(commission[1]), page: 2 };
  for (const [key, message] of instalmentErrors(draft)) errors[key] = { message, page: 2 };
  return errors;
}
