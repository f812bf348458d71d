import { ask, type Found } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { GET_FAVOURITE_DISTRICTS, REMOVE_FAVOURITE_DISTRICT, SET_FAVOURITE_DISTRICT } from './documents';

export const getFavouriteDistricts = () =>
  ask('auth', GET_FAVOURITE_DISTRICTS, ({ Offices }) => Offices.Subscription.getFavouriteDistricts);

export type FavouriteDistrict = Found<typeof getFavouriteDistricts>[number];

export const setFavouriteDistrict = (entry: Variables<'SET_FAVOURITE_DISTRICT'>) =>
  ask('auth', SET_FAVOURITE_DISTRICT, ({ Offices }) => Offices.Subscription.setFavouriteDistrict, entry);

export const removeFavouriteDistrict = (id: number) =>
  ask('auth', REMOVE_FAVOURITE_DISTRICT, ({ Offices }) => Offices.Subscription.removeFavouriteDistrict, {
    id,
  });
