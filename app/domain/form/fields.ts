import type { FieldDefinition } from './definition';
import { extendedPageDefinitions } from './extendedPage';
import { firstPageDefinitions } from './firstPage';
import { secondPageDefinitions } from './secondPage';

const definitions = { ...firstPageDefinitions, ...secondPageDefinitions, ...extendedPageDefinitions };

export type ListingFieldKey = keyof typeof definitions;
export type ListingField = FieldDefinition & { id: ListingFieldKey; page: 1 | 2 | 3 };

const toPageFields = (page: ListingField['page'], rows: Partial<Record<ListingFieldKey, FieldDefinition>>) =>
  Object.entries(rows).map(([id, row]): ListingField => ({ id: id as ListingFieldKey, page, ...row }));

export const firstPageFields = toPageFields(1, firstPageDefinitions);
export const secondPageFields = toPageFields(2, secondPageDefinitions);
export const extendedPageFields = toPageFields(3, extendedPageDefinitions);

export const fields = [...firstPageFields, ...secondPageFields, ...extendedPageFields];

/**
 * Returns the default values of the shown fields that are still undefined in the draft. Leaves out fields
 * with the value 0, false, null, or an empty text, because the user has chosen these values.
 */
export function getMissingDefaults(
  draft: Readonly<Record<string, unknown>>,
  shownFields: readonly ListingField[],
) {
  const missing = shownFields.filter((field) => field.default !== undefined && draft[field.id] === undefined);
  return Object.fromEntries(missing.map((field) => [field.id, field.default]));
}
