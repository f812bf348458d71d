import { ask } from '../ask';
import {
  GET_BOOKING_PRICE_WITH_DISCOUNT,
  GET_RESERVED_DATES_PUBLIC,
  INITIATE_LISTING_RESERVATION,
} from './documents';

/** Days are given in milliseconds, at midnight UTC. */
export interface ReservedDay {
  reserved_date: number;
  /** Known to the host alone: whether they blocked the day themselves. */
  is_reserved_by_owner?: boolean | null;
}

export interface BookingPrice {
  total_price: number;
  /** What the guest pays. */
  discounted_price: number;
  discount_reason?: string | null;
}

type Stay = { id: number; start_date: number; end_date: number };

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

export const initiateListingReservation = (reservation: {
  listing_id: number;
  start_date: number;
  end_date: number;
  referral_code?: string;
}) =>
  ask<boolean>(
    'auth',
    ['DailyRenting', 'initiateListingReservation'],
    INITIATE_LISTING_RESERVATION,
    reservation,
  );
