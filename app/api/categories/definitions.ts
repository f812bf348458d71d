import { aFlag, aNumber, aText, listOf, recordWith, type Shape } from '@/app/core/shapes';
import type { CategoryFields } from '@/app/domain';

// A category is of use without them too.
const someKeys: Shape<string[]> = (value) => listOf(aText)(value) ?? [];

/** Categories as the server, or a former start, gives them. */
export const aCategoryList = listOf(
  recordWith<CategoryFields>({
    id: aNumber,
    ar: aText,
    en: aText,
    is_rent: aFlag,
    order: aNumber,
    fields: someKeys,
    search: someKeys,
    extended_fields: someKeys,
  }),
);
