import type { MapRegion } from '@/app/core/config';
import { readNumber } from '@/app/core/helpers';
import type { CreateListingInput, ListingExtendedDetailsInput } from '@/contract/generated';
import type { CategoryFields } from '../categories/types';
import { rentPeriods } from '../records/rentPeriods';
import type { FieldDefinition } from './definition';
import { fields } from './fields';

type Draft = Readonly<Record<string, unknown>>;

/** What the category's form is made of, as the server confirmed it. */
export type DraftCategory = Pick<CategoryFields, 'id' | 'ar' | 'en' | 'order' | 'fields'>;

/** What a draft holds besides the listing: it serves the pages of the form alone, or is sent by itself. */
export interface DraftNotes {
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
  validatedDeedDetails?: ListingExtendedDetailsInput;
  /**
   * The last try to publish it. Whatever was answered, the listing may be there since; `id` says that
   * it is, `isPublished` that nothing of the try is missing.
   */
  sent?: { at: number; listing: CreateListingInput; id?: number; isPublished?: boolean };
}

const isNote: Record<keyof DraftNotes, true> = {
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
  validatedDeedDetails: true,
  sent: true,
};

const annualOnly = ['price_2_payments', 'price_4_payments', 'price_12_payments'];

const commission = ['commission_percentage', 'commission_amount'].map(
  (id) => ({ id, graphqlType: 'Float' }) as const,
);

function read(value: unknown, type: FieldDefinition['graphqlType']) {
  if (type === 'String') return value;
  const number = typeof value === 'string' ? readNumber(value) : value;
  if (number === undefined || number === null) return null;
  return type === 'Int' ? Math.trunc(Number(number)) : Number(number);
}

/**
 * Reads what was typed and chosen, in place: for the check, the preview and the server alike. A text
 * that is no number counts as none.
 */
export function castInputToGraphQLTypes<Input extends Record<string, unknown>>(input: Input): Input {
  for (const { id, graphqlType } of [...fields, ...commission]) {
    if (id in input) Object.assign(input, { [id]: read(input[id], graphqlType) });
  }
  return input;
}

/** What the server is sent of a listing draft. The draft itself stays as it is. */
export function formatListingInput(draft: Draft): CreateListingInput {
  const input = castInputToGraphQLTypes(JSON.parse(JSON.stringify(draft)));
  for (const key of Object.keys(isNote)) delete input[key];
  // The draft keeps them, for the rent may become annual again.
  if (input.rent_period === rentPeriods.MONTHLY) {
    for (const key of annualOnly) if (key in input) input[key] = null;
  }
  return input;
}
