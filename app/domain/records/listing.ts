import type {
  GetListingExtendedDetailsQuery,
  GetListingQuery,
  GetPlusStatsQuery,
  SearchListingQuery,
  SearchRelatedQuery,
} from '@/contract/generated';

export type { LocationInput } from '@/contract/generated';

/** A listing with all its fields. */
export type Listing = NonNullable<GetListingQuery['Listing']['get']>;

/** A listing in search results. Some searches return fewer fields than others. */
export type ElasticListing = NonNullable<SearchRelatedQuery['Search']['related']['listings']>[number] &
  Partial<NonNullable<SearchListingQuery['Search']['find']['listings']>[number]>;

/** The fields that exist both in a fully loaded listing and in search results. */
export type ListingFields = Pick<Listing, keyof Listing & keyof ElasticListing>;

/**
 * A listing that a screen shows. It may come from a list at first, with fewer fields, until all fields are
 * loaded.
 */
export type ShownListing = ListingFields & Partial<Listing>;

/** Optional details that owners can add to a listing. */
export type ListingExtendedDetails = NonNullable<
  GetListingExtendedDetailsQuery['Listing']['getListingExtendedDetails']
>;

/** Prices of an area by district and period. */
export type ListingStats = NonNullable<GetPlusStatsQuery['TarvikPlus']['plusStats']>;
