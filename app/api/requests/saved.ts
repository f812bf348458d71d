import { asList, centerOf, isSamePlace } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import {
  buildFilterQuery,
  type Condition,
  type ListingSource,
  type LocationInput,
  type SearchFilter,
  type WhereInput,
} from '@/app/domain';
import { createOnce } from '../createOnce';
import { type Found, optionalAuthHeader, runMutation, runQuery } from '../graphql';
import { knownPosition } from '../knownPosition';
import type { SortInput } from '../listing';
import { SEARCH_LISTING } from '../listing/search/documents';
import { USER_CREATE_SEARCH, USER_DELETE_SEARCH, USER_LIST_SEARCHES } from './documents';

/** The user's own requests. */
export const fetchListSearches = () => runQuery('auth', USER_LIST_SEARCHES, ({ User }) => User.listSearches);

export type SavedSearch = Found<typeof fetchListSearches>[number];

export const deleteSearch = (create_time: number) =>
  runMutation('auth', USER_DELETE_SEARCH, ({ User }) => User.deleteSearch !== false, { create_time });

/** The map's search with a description: it is what a new request is made of. */
export interface NewRequest extends SearchFilter {
  polygon: LocationInput[] | null;
  category: number;
  isPhotoOnly: boolean;
  allowThirdParty: boolean;
  description: string;
}

export function createSearch(request: NewRequest) {
  const { polygon, category, isPhotoOnly, allowThirdParty, description } = request;
  const search = {
    // Without a place the server refuses.
    location: centerOf(polygon ?? []) as LocationInput,
    category,
    where: { ...buildFilterQuery(request), ...(isPhotoOnly && { has_img: { eq: 1 } }) },
    third_party: allowThirdParty,
    description,
  };
  return createOnce(
    'createSearch',
    search,
    async (sent, isSince) =>
      asList(await fetchListSearches()).some(
        (own) =>
          own.category === sent.category &&
          (own.description ?? '') === sent.description &&
          own.location &&
          isSamePlace(own.location, sent.location) &&
          isSince(own),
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

/** The listings that match a saved request. */
export async function getOrdersListings(request: MatchedListings) {
  const { where, category, districtId, listingTypes, sort, from } = request;
  const position = sort.distance ? await getCurrentLocation() : await knownPosition();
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
    { headers: optionalAuthHeader() },
  );
}
