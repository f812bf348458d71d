import type {
  BookingPrice,
  InitiateListingReservationMutationVariables,
  ReservedDay as OwnReservedDay,
} from '@/contract/generated';
import { ask } from '../ask';
import {
  GET_BOOKING_PRICE_WITH_DISCOUNT,
  GET_RESERVED_DATES_PUBLIC,
  INITIATE_LISTING_RESERVATION,
} from './documents';

export type { BookingPrice };

/** Whether the host has blocked the day is told to the host alone. */
export type ReservedDay = Pick<OwnReservedDay, 'reserved_date'> & Partial<OwnReservedDay>;

// Days are in milliseconds, at midnight UTC.
interface Stay {
  id: number;
  start_date: number;
  end_date: number;
}

export const getReservedDatesPublic = ({ id }: { id: number }) =>
  ask<ReservedDay[]>('open', ['DailyRenting', 'getReservedDatesOfListing'], GET_RESERVED_DATES_PUBLIC, {
    id,
  });

export const getBookingPriceWithDiscount = (stay: Stay, authed = false) =>
  ask<BookingPrice>(
    authed ? 'auth' : 'open',
    ['DailyRenting', 'getCalculatedBookingPriceWithDiscount'],
    GET_BOOKING_PRICE_WITH_DISCOUNT,
    stay,
  );

export const getBookingPriceWithDiscountAuthed = (stay: Stay) => getBookingPriceWithDiscount(stay, true);

export const initiateListingReservation = (reservation: InitiateListingReservationMutationVariables) =>
  ask<boolean>(
    'auth',
    ['DailyRenting', 'initiateListingReservation'],
    INITIATE_LISTING_RESERVATION,
    reservation,
  );
