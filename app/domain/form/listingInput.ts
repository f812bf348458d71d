import type { FieldDefinition } from './definition';
import { fields } from './fields';

type Draft = Readonly<Record<string, unknown>>;

// Serve the pages of the form alone, or are sent by themselves.
const draftOnly = [
  'createdId',
  'editedId',
  'publishedAt',
  'validatedDeedDetails',
  'flow',
  'userId',
  'categoryFields',
  'region',
  'agreeToTerms',
  'address',
  'licenseConfig',
  'licenseNumber',
  'advertiserId',
  'isRegaAdding',
  'regaDetails',
  'haveCommission',
  'haveInstallments',
];

const MONTHLY = 2;
const annualOnly = ['price_2_payments', 'price_4_payments', 'price_12_payments'];

function cast(value: unknown, type: FieldDefinition['graphqlType']) {
  if (type === 'String') return value;
  if (type === 'Int' && typeof value === 'boolean') return value ? 1 : 0;
  const number = type === 'Int' ? Number.parseInt(String(value), 10) : Number.parseFloat(String(value));
  return Number.isNaN(number) ? null : number;
}

/** Gives the values of the form's fields the types that the server takes, in place. */
export function castInputToGraphQLTypes(input: Record<string, unknown>) {
  for (const { id, graphqlType } of fields) {
    if (id in input) input[id] = cast(input[id], graphqlType);
  }
  return input;
}

/** What the server is sent of a listing draft. The draft itself stays as it is. */
export function formatListingInput(draft: Draft): Record<string, unknown> {
  const input = castInputToGraphQLTypes(JSON.parse(JSON.stringify(draft)));
  for (const key of draftOnly) delete input[key];
  // The draft keeps them, for the rent may become annual again.
  if (input.rent_period === MONTHLY) {
    for (const key of annualOnly) if (key in input) input[key] = null;
  }
  return input;
}
