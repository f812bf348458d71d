import { appConfig } from '@/app/core/config';
import { isEmpty } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import {
  buildDailyRentFilterQuery,
  buildFilterQuery,
  type Condition,
  type ElasticListing,
  FOR_RENT_CATEGORIES,
  FOR_SALE_CATEGORIES,
  type ListingSource,
  type ListingStats,
  type LocationInput,
  type SearchFilter,
  type WhereInput,
} from '@/app/domain';
import type { SortInput } from '@/contract/generated';
import { ask } from '../ask';
import { knownPosition } from '../knownPosition';
import { LISTING_COUNTER } from '../users/documents';
import { SEARCH_LISTING, SEARCH_LISTING_COMBINED, SEARCH_RELATED, STATS } from './documents';

export type { SortInput };

export interface ListingPage {
  listings: ElasticListing[];
  featured: ElasticListing[];
  total: number;
}

export interface SearchResult extends ListingPage {
  /** Promoted listings, when one category was searched. */
  sovListings?: ElasticListing[];
  projects?: { id: number }[];
  bookable_projects_total?: number;
}

/** What the listing search reads of the search filter. */
export interface ListingSearch extends SearchFilter {
  city: { city_id?: number | null };
  polygon: LocationInput[] | null;
  sort: { query?: SortInput };
  from: number;
  mapMode: string;
  published: boolean;
}

const emptyResult: SearchResult = {
  bookable_projects_total: 0,
  featured: [],
  listings: [],
  projects: [],
  sovListings: [],
  total: 0,
};

const RIYADH = 21;

interface SearchAnswer {
  Search: { find: SearchResult; main: ListingPage; sov: { listings: ElasticListing[] | null } };
}

export async function fetchListing(
  filter: ListingSearch,
  screenName: string | undefined,
  where: WhereInput & { category: Condition },
): Promise<SearchResult> {
  const { eq: category } = where.category;
  const isCombined = category !== undefined;
  const sort = filter.sort.query;
  // The nearest listings are looked for around the device, wherever the map stands.
  const isNearest = screenName === 'ListingListScreen' && Boolean(sort?.distance);
  const token = appConfig.tokens.auth.current;
  const needsPosition = Boolean(sort?.distance) && screenName !== 'MapScreen';

  const variables = {
    polygon: isNearest ? undefined : filter.polygon,
    whereInput: { ...where, ...buildFilterQuery(filter), published: { eq: filter.published ? 1 : 0 } },
    my_location: needsPosition ? ((await getCurrentLocation()) ?? undefined) : await knownPosition(),
    fromInput: filter.from,
    premium: filter.mapMode === 'daily_rent' ? undefined : true,
    sort: screenName === 'MapScreen' || isEmpty(sort) ? undefined : sort,
    dailyRentingInput: buildDailyRentFilterQuery(filter),
    ...(isCombined && {
      sov_listings: {
        enabled: true,
        listing_category: category,
        campaign_category: 'PROMOTED',
        city_id: filter.city.city_id ?? RIYADH,
      },
    }),
  };

  const data = await apiRequest<SearchAnswer>({
    url: appConfig.openUri,
    body: { query: isCombined ? SEARCH_LISTING_COMBINED : SEARCH_LISTING, variables },
    headers: token ? { token } : {},
  });
  return rescue(() => {
    const { find, main, sov } = data.Search;
    return isCombined ? { ...main, sovListings: sov.listings ?? [] } : find;
  }, emptyResult);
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
  return ask<number>('open', ['Search', 'count'], LISTING_COUNTER, { where: criteria, polygon });
}

const groups: Record<string, number[] | undefined> = {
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
  const categories = groups[categoryFilter ?? ''];
  return ask<ListingPage>('open', ['Search', 'find'], SEARCH_LISTING, {
    whereInput: { user_id: { eq: userId }, ...(categories && { category: { inar: categories } }) },
    fromInput: offset,
    premium: true,
    sort: { refresh: 'desc' },
  });
}

export async function fetchRelatedAds({ id }: { id: number }) {
  const related = await ask<{ listings: ElasticListing[] | null }>(
    'open',
    ['Search', 'related'],
    SEARCH_RELATED,
    { id },
  );
  return related?.listings ?? null;
}

export const fetchStats = (variables: { category: number; location: LocationInput }) =>
  ask<ListingStats[]>('open', ['Search', 'stats'], STATS, variables);
