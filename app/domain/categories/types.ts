/** One category of listings. The lists hold keys that this version may not know. */
export interface CategoryFields {
  id: number;
  ar: string;
  en: string;
  is_rent: boolean;
  order: number;
  commercial?: boolean | null;
  /** What the forms ask for, what the filter offers (in its order), what an owner may add later. */
  fields: string[];
  search: string[];
  extended_fields: string[];
  ga_listing_type: string | null;
  ga_property_category: string | null;
}
