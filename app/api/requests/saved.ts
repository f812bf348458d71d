import { asList, centerOf, isSameLocation } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import {
  buildFilterQuery,
  type Condition,
  type ListingSource,
  type LocationInput,
  type SearchFilter,
  type WhereInput,
} from '@/app/domain';
import { createWithoutDuplicates } from '../createWithoutDuplicates';
import { getPositionIfQuick } from '../getPositionIfQuick';
import { type ApiResult, getAuthHeaderIfSignedIn, runMutation, runQuery } from '../graphql';
import type { SortInput } from '../listing';
import { SEARCH_LISTING } from '../listing/search/documents';
import { USER_CREATE_SEARCH, USER_DELETE_SEARCH, USER_LIST_SEARCHES } from './documents';

/** Fetches the property requests of the signed-in user. */
export const fetchListSearches = () => runQuery('auth', USER_LIST_SEARCHES, ({ User }) => User.listSearches);

export type SavedSearch = ApiResult<typeof fetchListSearches>[number];

export const deleteSearch = (create_time: number) =>
  runMutation('auth', USER_DELETE_SEARCH, ({ User }) => User.deleteSearch !== false, { create_time });

/** Input for a new property request: the search filter of the map, and a description. */
export interface NewPropertyRequest extends SearchFilter {
  polygon: LocationInput[] | null;
  category: number;
  isPhotoOnly: boolean;
  allowThirdParty: boolean;
  description: string;
}

export function createSearch(request: NewPropertyRequest) {
  const { polygon, category, isPhotoOnly, allowThirdParty, description } = request;
  const search = {
    // Undefined without a polygon. The server then rejects the request.
    location: centerOf(polygon ?? []) as LocationInput,
    category,
    where: { ...buildFilterQuery(request), ...(isPhotoOnly && { has_img: { eq: 1 } }) },
    third_party: allowThirdParty,
    description,
  };
  return createWithoutDuplicates(
    'createSearch',
    search,
    async (sentSearch, isSince) =>
      asList(await fetchListSearches()).some(
        (existing) =>
          existing.category === sentSearch.category &&
          (existing.description ?? '') === sentSearch.description &&
          existing.location &&
          isSameLocation(existing.location, sentSearch.location) &&
          isSince(existing),
      ) || undefined,
    () => runMutation('auth', USER_CREATE_SEARCH, ({ User }) => User.createSearch !== false, search),
  );
}

interface MatchedListings {
  where: WhereInput;
  category: Condition;
  districtId?: number | null;
  listingTypes?: ListingSource;
  sort: SortInput;
  from?: number;
}

/** Fetches the listings that match a saved property request. */
export async function getOrdersListings(request: MatchedListings) {
  const { where, category, districtId, listingTypes, sort, from } = request;
  const position = sort.distance ? await getCurrentLocation() : await getPositionIfQuick();
  const whereInput: WhereInput = {
    ...where,
    ...(listingTypes && { [listingTypes]: { eq: 1 } }),
    category,
    ...(typeof districtId === 'number' && { district_id: { eq: districtId } }),
  };
  return runQuery(
    'open',
    SEARCH_LISTING,
    ({ Search }) => Search.find,
    { fromInput: from, whereInput, premium: true, my_location: position ?? undefined, sort },
    { headers: getAuthHeaderIfSignedIn() },
  );
}
