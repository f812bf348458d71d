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
  /** The form page that contains the invalid field. */
  page: number;
}
export type DraftErrors = Record<string, DraftError>;

function isMissing({ type, errorMessage }: ListingField, value: unknown) {
  if (!errorMessage) return false;
  const isUnset = value === undefined || value === null;
  return value === 0 || (isUnset && ['dropdown', 'slider', 'taps', 'text-numeric'].includes(type));
}

const rangeChecks = { area: validateAreaRange, price: validatePriceRange };

function getRangeError(id: string, value: unknown, category: number) {
  if (id !== 'area' && id !== 'price') return undefined;
  const { comparison, min, max } = rangeChecks[id](Number(value ?? 0), category);
  if (comparison < 0) return strings('error_more_than_number', { value: numberWithCommas(min - 1) });
  if (comparison > 0) return strings('error_less_than_number', { value: numberWithCommas(max + 1) });
  return undefined;
}

function getCommissionError(draft: NewListingState): [string, TranslationKey] | undefined {
  if (!draft.haveCommission) return undefined;
  if (!draft.commission_type) return ['commission_type', 'commission_type_required'];
  const field = draft.commission_type === 'flat' ? 'commission_amount' : 'commission_percentage';
  return typeof draft[field] === 'number' ? undefined : [field, `${field}_required`];
}

// The installment plans, from most to fewest payments per year. The yearly total of a plan must not be lower
// than the total of the next plan in this list. `needs` is the error message if the next plan has no price.
// If `needs` is empty, the next plan needs no price.
const installmentPlans = [
  { count: 12, key: 'price_12_payments', needs: 'installment_4_needed_error' },
  { count: 4, key: 'price_4_payments', needs: 'installment_2_needed_error' },
  { count: 2, key: 'price_2_payments', needs: '' },
  { count: 1, key: 'price', needs: '' },
] as const;

function getInstallmentErrors(draft: NewListingState): [string, string][] {
  const hasInstallments = draft.rent_period === rentPeriods.YEARLY && draft.haveInstallments;
  if (!hasInstallments || typeof draft.price !== 'number') return [];
  return installmentPlans.slice(0, -1).flatMap(({ count, key, needs }, index): [string, string][] => {
    const nextPlan = installmentPlans[index + 1];
    const [total, nextTotal] = [draft[key], draft[nextPlan?.key ?? 'price']];
    if (typeof total !== 'number') return [];
    if (typeof nextTotal !== 'number') return needs ? [[key, strings(needs)]] : [];
    if (nextTotal <= total) return [];
    return [[key, strings('installment_value_less_than_error', { this: count, that: nextPlan?.count })]];
  });
}

/** Validates the visible fields of a draft. Returns the errors by field, in the order of the checks. */
export function validateListingDraft(
  input: NewListingState,
  visibleFields: readonly ListingField[],
  category: number,
) {
  const draft = castInputToGraphQLTypes({ ...input });
  const errors: DraftErrors = {};
  for (const field of visibleFields) {
    const value = draft[field.id];
    const message = isMissing(field, value)
      ? field.errorMessage?.[appConfig.lang]
      : getRangeError(field.id, value, category);
    if (message) errors[field.id] = { message, page: field.page };
  }
  const commission = getCommissionError(draft);
  if (commission) errors[commission[0]] = { message: strings(commission[1]), page: 2 };
  for (const [key, message] of getInstallmentErrors(draft)) errors[key] = { message, page: 2 };
  return errors;
}
