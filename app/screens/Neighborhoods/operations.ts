import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { GET_FAVOURITE_DISTRICTS, REMOVE_FAVOURITE_DISTRICT, SET_FAVOURITE_DISTRICT } from './documents';

export const getFavouriteDistricts = () =>
  runQuery('auth', GET_FAVOURITE_DISTRICTS, ({ Offices }) => Offices.Subscription.getFavouriteDistricts);

export type FavouriteDistrict = ApiResult<typeof getFavouriteDistricts>[number];

export const setFavouriteDistrict = (favourite: Variables<'SET_FAVOURITE_DISTRICT'>) =>
  runMutation(
    'auth',
    SET_FAVOURITE_DISTRICT,
    ({ Offices }) => Offices.Subscription.setFavouriteDistrict !== false,
    favourite,
  );

export const removeFavouriteDistrict = (id: number) =>
  runMutation(
    'auth',
    REMOVE_FAVOURITE_DISTRICT,
    ({ Offices }) => Offices.Subscription.removeFavouriteDistrict !== false,
    { id },
  );
