import { getPositionIfQuick } from '@/app/api/getPositionIfQuick';
import { getAuthHeaderIfSignedIn, runQuery } from '@/app/api/graphql';
import type { SortInput } from '@/app/api/listing';
import { SEARCH_LISTING } from '@/app/api/listing/search/documents';
import { asList, dayInMilliseconds } from '@/app/core/helpers';
import type { LocationInput, WhereInput } from '@/app/domain';
import { GET_FAVORITES, GET_FAVORITES_IDS, TODAY_ADS_SEARCH_LISTING } from './documents';

export const fetchFavorites = (offset?: string) =>
  runQuery('auth', GET_FAVORITES, ({ User }) => User.getFavs, { offset });

export const getFavIDs = () => runQuery('auth', GET_FAVORITES_IDS, ({ User }) => User.getFavIDs);

export async function getAllFavListings(polygon: LocationInput[] | null, ids: number[]) {
  const headers = getAuthHeaderIfSignedIn();
  const my_location = await getPositionIfQuick();
  const variables = { polygon, whereInput: { _id: { inar: ids } }, my_location };
  return runQuery('open', SEARCH_LISTING, ({ Search }) => Search.find, variables, { headers });
}

const newestFirst: SortInput = { refresh: 'desc', has_img: 'desc' };

async function search(whereInput: WhereInput, from = 0) {
  const page = await runQuery('open', TODAY_ADS_SEARCH_LISTING, ({ Search }) => Search.find, {
    whereInput,
    fromInput: from,
    premium: true,
    sort: newestFirst,
  });
  return page && { ...page, listings: asList(page.listings), featured: asList(page.featured) };
}

interface TodaySearch {
  city_id?: { eq: number };
  category?: { eq: number };
  from?: number;
}

export const fetchTodayAds = ({ city_id, category, from }: TodaySearch) =>
  search(
    {
      ...(city_id && city_id.eq > 0 && { city_id }),
      ...(category && { category }),
      create_time: { gte: Math.floor((Date.now() - dayInMilliseconds) / 1000) },
    },
    from,
  );

export const fetchSpecialOffers = ({ from }: { from?: number }) =>
  search({ refresh: { lte: Math.round(Date.now() / 1000) }, premium: { inar: [1, 2] } }, from);
