import { ask } from '@/app/api/ask';
import type { ListingPage, SortInput } from '@/app/api/listing';
import { SEARCH_LISTING } from '@/app/api/listing/documents';
import { appConfig } from '@/app/core/config';
import { dayInMilliseconds } from '@/app/core/helpers';
import { getCurrentLocation } from '@/app/core/position';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import type { ElasticListing, LocationInput, WhereInput } from '@/app/domain';
import { GET_FAVORITES, GET_FAVORITES_IDS, TODAY_ADS_SEARCH_LISTING } from './documents';

export interface FavoritesPage {
  listings: ElasticListing[];
  offset?: string | null;
}

export const fetchFavorites = (offset?: string) =>
  ask<FavoritesPage>('auth', ['User', 'getFavs'], GET_FAVORITES, { offset });

export const getFavIDs = () => ask<number[]>('auth', ['User', 'getFavIDs'], GET_FAVORITES_IDS);

export async function getAllFavListings(polygon: LocationInput[] | null, ids: number[]) {
  const token = appConfig.tokens.auth.current;
  const data = await apiRequest<{ Search: { find: ListingPage } }>({
    url: appConfig.openUri,
    headers: token ? { token } : {},
    body: {
      query: SEARCH_LISTING,
      variables: {
        polygon,
        whereInput: { _id: { inar: ids } },
        my_location: (await getCurrentLocation()) ?? undefined,
      },
    },
  });
  return rescue<ListingPage | undefined>(() => data.Search.find);
}

const newestFirst: SortInput = { refresh: 'desc', has_img: 'desc' };

const search = (whereInput: WhereInput, from = 0) =>
  ask<ListingPage>('open', ['Search', 'find'], TODAY_ADS_SEARCH_LISTING, {
    whereInput,
    fromInput: from,
    premium: true,
    sort: newestFirst,
  });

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
