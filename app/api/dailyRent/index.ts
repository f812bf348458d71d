import type { Variables } from '@/contract/document';
import { type ApiResult, runMutation, runQuery } from '../graphql';
import {
  GET_BOOKING_PRICE_WITH_DISCOUNT,
  GET_RESERVED_DATES_PUBLIC,
  GET_UPCOMING_LISTING_PRICES,
  INITIATE_LISTING_RESERVATION,
  UPDATE_SINGLE_DAY_PRICE,
} from './documents';

/** The values that determine the price of a stay. Dates are in milliseconds, at midnight UTC. */
type Stay = Variables<'GET_BOOKING_PRICE_WITH_DISCOUNT'>;

export const getReservedDatesPublic = ({ id }: { id: number }) =>
  runQuery('open', GET_RESERVED_DATES_PUBLIC, ({ DailyRenting }) => DailyRenting.getReservedDatesOfListing, {
    id,
  });

export const getBookingPriceWithDiscount = (stay: Stay, authed = false) =>
  runQuery(
    authed ? 'auth' : 'open',
    GET_BOOKING_PRICE_WITH_DISCOUNT,
    ({ DailyRenting }) => DailyRenting.getCalculatedBookingPriceWithDiscount,
    stay,
  );

export const getBookingPriceWithDiscountAuthed = (stay: Stay) => getBookingPriceWithDiscount(stay, true);

export const initiateListingReservation = (reservation: Variables<'INITIATE_LISTING_RESERVATION'>) =>
  runMutation(
    'auth',
    INITIATE_LISTING_RESERVATION,
    ({ DailyRenting }) => DailyRenting.initiateListingReservation,
    reservation,
  );

export const getUpcomingListingDailyPrices = (variables: Variables<'GET_UPCOMING_LISTING_PRICES'>) =>
  runQuery(
    'auth',
    GET_UPCOMING_LISTING_PRICES,
    ({ DailyRenting }) => DailyRenting.getUpcomingListingDailyPrices,
    variables,
  );

export const updateSingleDayPriceOfListing = (variables: Variables<'UPDATE_SINGLE_DAY_PRICE'>) =>
  runMutation(
    'auth',
    UPDATE_SINGLE_DAY_PRICE,
    ({ DailyRenting }) => DailyRenting.updateSingleDayPriceOfListing,
    variables,
  );

export type BookingPrice = ApiResult<typeof getBookingPriceWithDiscount>;
