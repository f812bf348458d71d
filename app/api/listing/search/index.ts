import { asList, isEmpty } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import {
  buildDailyRentFilterQuery,
  buildFilterQuery,
  type Condition,
  type ElasticListing,
  FOR_RENT_CATEGORIES,
  FOR_SALE_CATEGORIES,
  type ListingSource,
  type LocationInput,
  type SearchFilter,
  type WhereInput,
} from '@/app/domain';
import type { SortInput } from '@/contract/generated';
import { getPositionIfQuick } from '../../getPositionIfQuick';
import { getAuthHeaderIfSignedIn, runQuery } from '../../graphql';
import type { ProjectWithListings } from '../../projects';
import { LISTING_COUNTER } from '../../users/documents';
import { GET_PLUS_STATS, SEARCH_LISTING, SEARCH_LISTING_COMBINED, SEARCH_RELATED, STATS } from './documents';

export type { SortInput };

export interface ListingPage {
  listings: ElasticListing[];
  featured: ElasticListing[];
  total: number;
}

export interface SearchResult extends ListingPage {
  /** Promoted listings. Only set for a search in a single category. */
  sovListings?: ElasticListing[];
  projects?: ProjectWithListings[];
  bookable_projects_total?: number;
}

/**
 * The values of the Redux search filter that a listing search needs, such as the place and the sort order.
 */
export interface ListingSearch extends SearchFilter {
  city: { city_id?: number | null };
  polygon: LocationInput[] | null;
  sort: { query?: SortInput };
  from: number;
  mapMode: string;
  published: boolean;
}

const RIYADH = 21;

interface ListingLists {
  listings?: ElasticListing[] | null;
  featured?: ElasticListing[] | null;
}

/** Replaces lists that are missing in the response with empty lists. */
const fillMissingLists = (
  result: (Partial<Omit<SearchResult, keyof ListingLists>> & ListingLists) | null,
): SearchResult => ({
  ...result,
  total: result?.total ?? 0,
  listings: asList(result?.listings),
  featured: asList(result?.featured),
});

export async function fetchListing(
  filter: ListingSearch,
  screenName: string | undefined,
  where: WhereInput & { category: Condition },
): Promise<SearchResult> {
  const { eq: category } = where.category;
  const sort = screenName === 'MapScreen' || isEmpty(filter.sort.query) ? undefined : filter.sort.query;
  const isByDistance = Boolean(sort?.distance);
  const position = (isByDistance ? await getCurrentLocation() : await getPositionIfQuick()) ?? undefined;
  // When sorting by distance, searches around the device instead of the visible map region. This requires the
  // device's position.
  const isNearest = isByDistance && position !== undefined;

  const variables = {
    polygon: isNearest ? undefined : filter.polygon,
    whereInput: { ...where, ...buildFilterQuery(filter), published: { eq: filter.published ? 1 : 0 } },
    my_location: position,
    fromInput: filter.from,
    premium: filter.mapMode === 'daily_rent' ? undefined : true,
    sort: isByDistance && !isNearest ? undefined : sort,
    dailyRentingInput: buildDailyRentFilterQuery(filter),
  };
  const options = { headers: getAuthHeaderIfSignedIn() };

  if (typeof category !== 'number') {
    return fillMissingLists(
      await runQuery('open', SEARCH_LISTING, ({ Search }) => Search.find, variables, options),
    );
  }
  const sov_listings = {
    enabled: true,
    listing_category: Number(category),
    campaign_category: 'PROMOTED',
    city_id: filter.city.city_id ?? RIYADH,
  };
  const result = await runQuery(
    'open',
    SEARCH_LISTING_COMBINED,
    ({ Search: { main, sov } }) => ({ ...main, sovListings: asList(sov?.listings) }),
    { ...variables, sov_listings },
    options,
  );
  return fillMissingLists(result);
}

export function countByCriteria({
  where,
  listingTypes,
  category,
  districtId,
  polygon,
}: {
  where?: WhereInput;
  listingTypes?: ListingSource;
  category: Condition;
  districtId?: number;
  polygon?: LocationInput[];
}) {
  const criteria: WhereInput = {
    ...where,
    category,
    ...(districtId !== undefined && { district_id: { eq: districtId } }),
    ...(listingTypes && { [listingTypes]: { eq: 1 } }),
  };
  return runQuery('open', LISTING_COUNTER, ({ Search }) => Search.count, { where: criteria, polygon });
}

const categoriesByFilter: Record<string, number[] | undefined> = {
  for_sale: FOR_SALE_CATEGORIES,
  for_rent: FOR_RENT_CATEGORIES,
};

export function fetchUserListing({
  userId,
  offset,
  categoryFilter,
}: {
  userId: number;
  offset?: number;
  categoryFilter?: string;
}) {
  const categories = categoriesByFilter[categoryFilter ?? ''];
  return runQuery('open', SEARCH_LISTING, ({ Search }) => Search.find, {
    whereInput: { user_id: { eq: userId }, ...(categories && { category: { inar: categories } }) },
    fromInput: offset,
    premium: true,
    sort: { refresh: 'desc' },
  });
}

export const fetchRelatedAds = ({ id }: { id: number }) =>
  runQuery('open', SEARCH_RELATED, ({ Search }) => Search.related.listings, { id });

export const fetchStats = (variables: { category: number; location: LocationInput }) =>
  runQuery('open', STATS, ({ Search }) => Search.stats, variables);

/**
 * Fetches detailed price statistics, for signed-in users only. The server finds the district from `location`,
 * but also expects the chosen `district_id`.
 */
export const fetchPlusStats = (variables: {
  category: number;
  location: LocationInput;
  district_id: number;
}) => runQuery('auth', GET_PLUS_STATS, ({ TarvikPlus }) => TarvikPlus.plusStats, variables);
