import type { FieldDefinition } from './definition';
import { extendedPage } from './extendedPage';
import { firstPage } from './firstPage';
import { secondPage } from './secondPage';

const definitions = { ...firstPage, ...secondPage, ...extendedPage };

export type ListingFieldKey = keyof typeof definitions;
export type ListingField = FieldDefinition & { id: ListingFieldKey; page: 1 | 2 | 3 };

const onPage = (page: ListingField['page'], rows: Partial<Record<ListingFieldKey, FieldDefinition>>) =>
  Object.entries(rows).map(([id, row]): ListingField => ({ id: id as ListingFieldKey, page, ...row }));

export const firstPageFields = onPage(1, firstPage);
export const secondPageFields = onPage(2, secondPage);
export const extendedPageFields = onPage(3, extendedPage);

export const fields = [...firstPageFields, ...secondPageFields, ...extendedPageFields];

/**
 * The defaults of the shown fields that the draft has nothing for yet. 0, false, an empty text
 * and null are the user's own: singles stay singles, a kitchen switched off stays off.
 */
export function getMissingDefaults(draft: Readonly<Record<string, unknown>>, shown: readonly ListingField[]) {
  const missing = shown.filter((field) => field.default !== undefined && draft[field.id] === undefined);
  return Object.fromEntries(missing.map((field) => [field.id, field.default]));
}
