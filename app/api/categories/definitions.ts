import {
  createListParser,
  createObjectParser,
  type Parser,
  parseBoolean,
  parseNumber,
  parseString,
} from '@/app/core/parsers';
import type { CategoryFields } from '@/app/domain';

// Parses a list of field names in a category. Replaces an invalid list with an empty one, because the
// category is still usable without these fields.
const parseKeys: Parser<string[]> = (value) => createListParser(parseString)(value) ?? [];

/** Parses a list of categories from the server or from storage. Leaves out invalid categories. */
export const parseCategoryList = createListParser(
  createObjectParser<CategoryFields>({
    id: parseNumber,
    ar: parseString,
    en: parseString,
    is_rent: parseBoolean,
    order: parseNumber,
    fields: parseKeys,
    search: parseKeys,
    extended_fields: parseKeys,
  }),
);
