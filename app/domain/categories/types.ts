/**
 * A category of listings. The lists of field keys may contain keys that this version of the app doesn't know.
 */
export interface CategoryFields {
  id: number;
  ar: string;
  en: string;
  is_rent: boolean;
  order: number;
  commercial?: boolean | null;
  /**
   * Keys of the category's fields, in three lists: `fields` for the listing form, `search` for the search
   * filters in the order shown, and `extended_fields` for details that owners can add later.
   */
  fields: string[];
  search: string[];
  extended_fields: string[];
  ga_listing_type: string | null;
  ga_property_category: string | null;
}
