import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import { asList } from '@/app/core/helpers';
import type { Variables } from '@/contract/document';
import {
  ADD_ICAL_LINK,
  DELETE_ICAL_LINK,
  GET_BOOKING_DETAIL_BY_ID,
  GET_DAILY_PRICE,
  GET_ICAL_LINKS,
  GET_LISTING_DISCOUNT,
  GET_MY_BOOKING_RECORDS,
  GET_MY_LISTING_BOOKING_RECORDS,
  GET_PAYOUT_DETAIL,
  GET_PAYOUT_LIST,
  GET_REFERRAL_LINK,
  GET_RESERVED_DATES_FOR_OWNER,
  GET_SERVICE_CONFIGURATION,
  UPDATE_DAILY_PRICE,
  UPDATE_LISTING_DISCOUNT,
  UPDATE_OWNER_RESERVED_DAYS,
} from './documents';

export type BookingRecordsType = 'upcoming' | 'all';
type Statuses = Variables<'GET_MY_BOOKING_RECORDS'>['statuses'];

const bookingRecordStatuses: Record<BookingRecordsType, Statuses> = {
  upcoming: ['CONFIRMED'],
  all: ['PAID', 'COMPLETED'],
};

interface RecordsPage {
  type: BookingRecordsType;
  page: number;
  limit: number;
}

/** Loads the bookings that the signed-in user has made as a guest. */
export const getMyBookingRecords = ({ type, page, limit }: RecordsPage) =>
  runQuery('auth', GET_MY_BOOKING_RECORDS, ({ DailyRenting }) => DailyRenting.getMyBookingRecords.list, {
    statuses: bookingRecordStatuses[type],
    page,
    limit,
  });

/** Loads the bookings that guests have made for the signed-in user's units. */
export const getMyListingsBookingRecords = ({ type, page, limit }: RecordsPage) =>
  runQuery(
    'auth',
    GET_MY_LISTING_BOOKING_RECORDS,
    ({ DailyRenting }) => DailyRenting.getMyListingsBookingRecords.list,
    { statuses: bookingRecordStatuses[type], page, limit },
  );

export const getBookingDetailById = (variables: Variables<'GET_BOOKING_DETAIL_BY_ID'>) =>
  runQuery(
    'auth',
    GET_BOOKING_DETAIL_BY_ID,
    ({ DailyRenting }) => DailyRenting.getBookingDetailsByBookingId,
    variables,
  );

export const getPayouts = (variables: Variables<'GET_PAYOUT_LIST'>) =>
  runQuery('auth', GET_PAYOUT_LIST, ({ User }) => User.getPayouts, variables);

export const getPayoutDetail = (variables: Variables<'GET_PAYOUT_DETAIL'>) =>
  runQuery('auth', GET_PAYOUT_DETAIL, ({ User }) => User.getPayout, variables);

export const getDailyRentServiceConfig = () =>
  runQuery('auth', GET_SERVICE_CONFIGURATION, ({ DailyRenting }) => DailyRenting.getServiceConfiguration);

export const getDailyPrice = (variables: Variables<'GET_DAILY_PRICE'>) =>
  runQuery('auth', GET_DAILY_PRICE, ({ DailyRenting }) => DailyRenting.getDailyPricesOfListing, variables);

export const updateDailyPrice = (variables: Variables<'UPDATE_DAILY_PRICE'>) =>
  runMutation(
    'auth',
    UPDATE_DAILY_PRICE,
    ({ DailyRenting }) => DailyRenting.updateDailyPricesOfListing,
    variables,
  );

export const getListingDiscount = (variables: Variables<'GET_LISTING_DISCOUNT'>) =>
  runQuery('auth', GET_LISTING_DISCOUNT, ({ DailyRenting }) => DailyRenting.getListingDiscount, variables);

export const updateListingDiscount = (variables: Variables<'UPDATE_LISTING_DISCOUNT'>) =>
  runMutation(
    'auth',
    UPDATE_LISTING_DISCOUNT,
    ({ DailyRenting }) => DailyRenting.updateListingDiscount,
    variables,
  );

export const getReservedDatesForOwner = (variables: Variables<'GET_RESERVED_DATES_FOR_OWNER'>) =>
  runQuery(
    'auth',
    GET_RESERVED_DATES_FOR_OWNER,
    ({ DailyRenting }) => DailyRenting.getReservedDatesOfListingForOwner,
    variables,
  );

export const updateOwnerReservedDays = (variables: Variables<'UPDATE_OWNER_RESERVED_DAYS'>) =>
  runMutation(
    'auth',
    UPDATE_OWNER_RESERVED_DAYS,
    ({ DailyRenting }) => DailyRenting.updateOwnerReservedDatesOfListing,
    variables,
  );

export const getIcalLinks = (variables: Variables<'GET_ICAL_LINKS'>) =>
  runQuery('auth', GET_ICAL_LINKS, ({ DailyRenting }) => DailyRenting.getIcalLinks, variables);

export const addIcalLink = (newLink: Variables<'ADD_ICAL_LINK'>) =>
  createWithoutDuplicates(
    ['addIcalLink', newLink.listing_id],
    newLink,
    async ({ listing_id, link }) =>
      asList(await getIcalLinks({ listing_id })).some((savedLink) => savedLink.link === link) || undefined,
    () => runMutation('auth', ADD_ICAL_LINK, ({ DailyRenting }) => DailyRenting.addIcalLink, newLink),
  );

export const deleteIcalLink = (variables: Variables<'DELETE_ICAL_LINK'>) =>
  runMutation('auth', DELETE_ICAL_LINK, ({ DailyRenting }) => DailyRenting.deleteIcalLink, variables);

export const getReferralLink = (variables: Variables<'GET_REFERRAL_LINK'>) =>
  runQuery('auth', GET_REFERRAL_LINK, ({ DailyRenting }) => DailyRenting.getReferralLink, variables);

export type BookingRecord = ApiResult<typeof getMyBookingRecords>[number];
export type Payout = NonNullable<ApiResult<typeof getPayouts>['payouts']>[number];
export type PayoutDetail = ApiResult<typeof getPayoutDetail>;
export type DayPrice = ApiResult<typeof getDailyPrice>[number];
