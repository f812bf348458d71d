import type { Variables } from '@/contract/document';
import { ask, type Found } from '../ask';
import {
  GET_BOOKING_PRICE_WITH_DISCOUNT,
  GET_RESERVED_DATES_PUBLIC,
  INITIATE_LISTING_RESERVATION,
} from './documents';

/** Days are in milliseconds, at midnight UTC. */
type Stay = Variables<'GET_BOOKING_PRICE_WITH_DISCOUNT'>;

export const getReservedDatesPublic = ({ id }: { id: number }) =>
  ask('open', GET_RESERVED_DATES_PUBLIC, ({ DailyRenting }) => DailyRenting.getReservedDatesOfListing, {
    id,
  });

export const getBookingPriceWithDiscount = (stay: Stay, authed = false) =>
  ask(
    authed ? 'auth' : 'open',
    GET_BOOKING_PRICE_WITH_DISCOUNT,
    ({ DailyRenting }) => DailyRenting.getCalculatedBookingPriceWithDiscount,
    stay,
  );

export const getBookingPriceWithDiscountAuthed = (stay: Stay) => getBookingPriceWithDiscount(stay, true);

export const initiateListingReservation = (reservation: Variables<'INITIATE_LISTING_RESERVATION'>) =>
  ask(
    'auth',
    INITIATE_LISTING_RESERVATION,
    ({ DailyRenting }) => DailyRenting.initiateListingReservation,
    reservation,
  );

export type BookingPrice = Found<typeof getBookingPriceWithDiscount>;
