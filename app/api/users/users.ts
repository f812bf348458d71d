import { appConfig } from '@/app/core/config';
import { parseNumber } from '@/app/core/parsers';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import type { User } from '@/app/domain';
import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { parseSignIn, withPushToken } from './account';
import {
  ADD_REGA_USER_ID,
  GET_MY_EXPIRED_LISTING,
  GET_MY_LISTING,
  GET_PHONES,
  GET_PUBLIC_USER,
  GET_REVIEWS_INFO,
  GET_USER,
  LISTING_COUNTER,
  REPORT_USER,
  REQUEST_USER_REMOVAL,
  UPDATE_CHANGE_PHONE,
  UPDATE_FINANCIAL_SETTINGS,
  UPDATE_OFFICE_LOCATION,
  USER_BLOCK,
  USER_BLOCKED,
  USER_CHANGE_PHONE,
  USER_FOLLOW,
  USER_FOLLOWED,
  USER_GENERATE_OTP,
  USER_MSGS,
  USER_REVIEWS,
  USER_UNBLOCK,
  USER_UNFOLLOW,
  USER_UPDATE,
  USER_UPDATE_LOCATION,
  USER_VERIFY_OFFICE,
  VERIFY_BML_LICENSE,
} from './documents';

export const fetchUser = (token?: string, showErrors?: boolean): Promise<User | null> =>
  runQuery('auth', GET_USER, ({ User }) => User.get, undefined, { token, showErrors });

export const getPublicInfo = (variables: Variables<'GET_PUBLIC_USER'>) =>
  runQuery('open', GET_PUBLIC_USER, ({ User }) => User.get, variables);

export const getReviewsInfo = (variables: { user_id: number }) =>
  runQuery(
    'open',
    GET_REVIEWS_INFO,
    ({ User: { get, reviews } }) => get && { average: get.review ?? 0, total: reviews.total },
    variables,
  );

export const getReviews = (variables: Variables<'USER_REVIEWS'>) =>
  runQuery('open', USER_REVIEWS, ({ User }) => User.reviews, variables);

export const getCounter = (user_id: number) =>
  runQuery('open', LISTING_COUNTER, ({ Search }) => Search.count, { where: { user_id: { eq: user_id } } });

export const getPhones = (variables: { user_id: number }) =>
  runQuery(
    appConfig.tokens.auth.current ? 'auth' : 'open',
    GET_PHONES,
    ({ User }) => User.getPhones,
    variables,
  );

export const setUser = (data: Variables<'USER_UPDATE'>['data']) =>
  runMutation('auth', USER_UPDATE, ({ User }) => User.update, { data });

/** Starts the change of a phone number. The server sends a code to the new number. */
export const changePhone = (variables: { nphone: string }) =>
  runMutation('auth', USER_CHANGE_PHONE, ({ User }) => User, variables);

/**
 * Confirms a new phone number with the code sent to it. Shows no toast for errors, because the caller shows
 * them next to the input.
 */
export const updateChangePhone = async (variables: { phone: string; vcode: string }) =>
  runMutation(
    'open',
    UPDATE_CHANGE_PHONE,
    ({ User }) => parseSignIn(User.updateChangePhone),
    await withPushToken(variables),
    { showErrors: false },
  );

export const updateFinancialSettings = (variables: Variables<'UPDATE_FINANCIAL_SETTINGS'>) =>
  runMutation('auth', UPDATE_FINANCIAL_SETTINGS, ({ User }) => User.update, variables);

export const verifyOffice = (variables: Variables<'USER_VERIFY_OFFICE'>) =>
  runMutation('auth', USER_VERIFY_OFFICE, ({ User }) => User.verifyOffice, variables);

export const updateOfficeLocation = (variables: { lat: number; lng: number }) =>
  runMutation('auth', UPDATE_OFFICE_LOCATION, ({ Offices }) => Offices.Users.updateLocation, variables);

// For the mutations below, an empty result means success too. Only `false` means failure.
export const requestUserRemoval = () =>
  runMutation('auth', REQUEST_USER_REMOVAL, ({ Offices }) => Offices.Users.requestUserRemoval !== false);

export const follow = (user_id: number) =>
  runMutation('auth', USER_FOLLOW, ({ User }) => User.follow !== false, { user_id });
export const unFollow = (user_id: number) =>
  runMutation('auth', USER_UNFOLLOW, ({ User }) => User.unFollow !== false, { user_id });
export const block = (user_id: number) =>
  runMutation('auth', USER_BLOCK, ({ User }) => User.block !== false, { user_id });
export const unBlock = (user_id: number) =>
  runMutation('auth', USER_UNBLOCK, ({ User }) => User.unBlock !== false, { user_id });

export const registerGeneralUserReport = (variables: Variables<'REPORT_USER'>) =>
  runMutation('auth', REPORT_USER, ({ Report }) => Report.registerGeneralUserReport !== false, variables);

export const addRegaUserId = ({ id }: { id: string }) =>
  runMutation('auth', ADD_REGA_USER_ID, ({ User }) => User.addREGAUserId !== false, { rega_user_id: id });

export const followed = (user_id: number) =>
  runQuery('auth', USER_FOLLOWED, ({ User }) => User.followed, { user_id });
export const blocked = (user_id: number) =>
  runQuery('auth', USER_BLOCKED, ({ User }) => User.blocked, { user_id });

export const getMyListings = (variables: Variables<'GET_MY_LISTING'>) =>
  runQuery('auth', GET_MY_LISTING, ({ Listing }) => Listing.getMyListings, variables);

export const fetchExpiredListing = (variables: { from: number }) =>
  runQuery('auth', GET_MY_EXPIRED_LISTING, ({ User }) => User.expiredListings, variables);

export const fetchMsgs = () => runQuery('auth', USER_MSGS, ({ User }) => User.msgs);
export const generateOTP = () => runQuery('auth', USER_GENERATE_OTP, ({ User }) => User.generateOTP);

/**
 * Verifies a broker license. The results "license_verified" and "license_exists" mean success, all others
 * failure.
 */
export const verifyBmlLicense = (variables: { url: string }) =>
  runQuery('auth', VERIFY_BML_LICENSE, ({ User }) => User.verifyBMLLicense, variables);

const REPORT_INTERVAL = 300000;
const lastReportKey = defineStorageKey('last_user_location_update', parseNumber, 0);

export async function updateUserLocation({
  forceUpdate,
  ...location
}: {
  forceUpdate?: boolean;
  lat: number;
  lng: number;
}) {
  const now = Date.now();
  const lastReport = await getFromStorage(lastReportKey);
  // If the device's clock was fast at the last report, `lastReport` is in the future. Without `Math.abs`, no
  // location would be reported until then.
  if (Math.abs(now - lastReport) < REPORT_INTERVAL && !forceUpdate) return undefined;
  const user = await runQuery(
    'auth',
    USER_UPDATE_LOCATION,
    ({ User }) => User.updateLocation,
    { location },
    { showErrors: false },
  );
  setInStorage(lastReportKey, now);
  return user;
}
