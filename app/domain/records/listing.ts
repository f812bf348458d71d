import type {
  GetListingExtendedDetailsQuery,
  GetListingQuery,
  GetPlusStatsQuery,
  SearchListingQuery,
  SearchRelatedQuery,
} from '@/contract/generated';

export type { LocationInput } from '@/contract/generated';

/** The full record of one listing. */
export type Listing = NonNullable<GetListingQuery['Listing']['get']>;

/** A search hit. Some searches ask for less than others. */
export type ElasticListing = NonNullable<SearchRelatedQuery['Search']['related']['listings']>[number] &
  Partial<NonNullable<SearchListingQuery['Search']['find']['listings']>[number]>;

/** What a listing has wherever it comes from. */
export type ListingFields = Pick<Listing, keyof Listing & keyof ElasticListing>;

/** What a page shows: a row of a list knows less than the full record, which arrives a moment later. */
export type ShownListing = ListingFields & Partial<Listing>;

/** What an owner may tell beyond the listing's own fields. */
export type ListingExtendedDetails = NonNullable<
  GetListingExtendedDetailsQuery['Listing']['getListingExtendedDetails']
>;

/** Prices of an area by district and period. */
export type ListingStats = NonNullable<GetPlusStatsQuery['TarvikPlus']['plusStats']>;
