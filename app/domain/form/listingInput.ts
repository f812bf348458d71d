import type { MapRegion } from '@/app/core/config';
import { parseNumberInput } from '@/app/core/helpers';
import type { CreateListingInput, ListingExtendedDetailsInput } from '@/contract/generated';
import type { CategoryFields } from '../categories/types';
import { rentPeriods } from '../records/rentPeriods';
import type { FieldDefinition } from './definition';
import { fields } from './fields';

type Draft = Readonly<Record<string, unknown>>;

/** The category of a listing draft, as confirmed by the server when the user chose it. */
export type DraftCategory = Pick<CategoryFields, 'id' | 'ar' | 'en' | 'order' | 'fields'>;

/**
 * Values in a draft that aren't sent as part of the listing. Only the form needs them, or a separate request
 * sends them.
 */
export interface DraftFormState {
  categoryFields: DraftCategory | null;
  region: MapRegion | null;
  address: string | null;
  agreeToTerms: boolean;
  haveCommission?: boolean;
  haveInstallments?: boolean;
  licenseConfig: unknown;
  licenseNumber: string | null;
  advertiserId: string | null;
  regaDetails: unknown;
  isRegaAdding: boolean;
  /** What the user has entered in the deed form. */
  deedInput?: object;
  validatedDeedDetails?: ListingExtendedDetailsInput;
  /**
   * The last attempt to publish the draft. Even if the attempt failed, the server may have created the
   * listing. A retry then updates this listing instead of creating a second one. `id` is set once the app
   * knows that the listing exists. `isPublished` is set once nothing is left to send.
   */
  sent?: { at: number; listing: CreateListingInput; id?: number; isPublished?: boolean };
}

const formStateKeys: Record<keyof DraftFormState, true> = {
  categoryFields: true,
  region: true,
  address: true,
  agreeToTerms: true,
  haveCommission: true,
  haveInstallments: true,
  licenseConfig: true,
  licenseNumber: true,
  advertiserId: true,
  regaDetails: true,
  isRegaAdding: true,
  deedInput: true,
  validatedDeedDetails: true,
  sent: true,
};

const annualPriceKeys = ['price_2_payments', 'price_4_payments', 'price_12_payments'];

const commissionFields = ['commission_percentage', 'commission_amount'].map(
  (id) => ({ id, graphqlType: 'Float' }) as const,
);

function castValue(value: unknown, type: FieldDefinition['graphqlType']) {
  if (type === 'String') return value;
  const number = typeof value === 'string' ? parseNumberInput(value) : value;
  if (number === undefined || number === null) return null;
  return type === 'Int' ? Math.trunc(Number(number)) : Number(number);
}

/**
 * Converts the entered values to the types that the server expects, and changes `input` itself. Use it for
 * validation, the preview, and submitting. In number fields, a text that isn't a number becomes null.
 */
export function castInputToGraphQLTypes<Input extends Record<string, unknown>>(input: Input): Input {
  for (const { id, graphqlType } of [...fields, ...commissionFields]) {
    if (id in input) Object.assign(input, { [id]: castValue(input[id], graphqlType) });
  }
  return input;
}

/** Returns the input that is sent to the server for a listing draft. Doesn't change the draft. */
export function formatListingInput(draft: Draft): CreateListingInput {
  const input = castInputToGraphQLTypes(JSON.parse(JSON.stringify(draft)));
  for (const key of Object.keys(formStateKeys)) delete input[key];
  // Monthly rents have no prices for yearly payment plans. The draft keeps these prices, because the user may
  // switch back to a yearly rent.
  if (input.rent_period === rentPeriods.MONTHLY) {
    for (const key of annualPriceKeys) if (key in input) input[key] = null;
  }
  return input;
}
