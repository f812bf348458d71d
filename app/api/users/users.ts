import { appConfig } from '@/app/core/config';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import type { AuthUser, ElasticListing, Listing, Review, User } from '@/app/domain';
import {
  GET_IAM_STATUS,
  GET_PUBLIC_USER,
  GET_REVIEWS_INFO,
  USER_BLOCK,
  USER_GENERATE_OTP,
  USER_MSGS,
  USER_UNBLOCK,
  USER_UPDATE_LOCATION,
} from '../shared/documents';
import { pushToken } from './account';
import {
  ADD_REGA_USER_ID,
  GET_MY_EXPIRED_LISTING,
  GET_MY_LISTING,
  GET_PHONES,
  GET_USER,
  LISTING_COUNTER,
  REPORT_USER,
  REQUEST_USER_REMOVAL,
  UPDATE_CHANGE_PHONE,
  UPDATE_FINANCIAL_SETTINGS,
  UPDATE_OFFICE_LOCATION,
  USER_BLOCKED,
  USER_CHANGE_PHONE,
  USER_FOLLOW,
  USER_FOLLOWED,
  USER_REVIEWS,
  USER_UNFOLLOW,
  USER_UPDATE,
  USER_VERIFY_OFFICE,
  VERIFY_BML_LICENSE,
} from './documents';

export type PublicUser = Partial<User> & Pick<User, 'user_id'>;
export type IamStatus = { full_name: string; id: string; date_of_birth: string; date_of_birth_hijri: string };
export type BanksEnum =
  'ALRAJIHI' | 'ALAHLI' | 'RIYADH' | 'SAAB' | 'ALBILAD' | 'ALJAZERA' | 'SAIB' | 'ALFRANSI' | 'ANB' | 'ALINMA';
export type MyListingsPage = {
  total: number;
  all_total: number;
  for_sale_total: number;
  for_rent_total: number;
  listings: Listing[];
};

type Root<Name extends string, Fields> = Record<Name, Fields>;

async function ask<Data, Result>(
  url: string,
  query: string,
  variables: object | undefined,
  pick: (data: Data) => Result,
) {
  const data = await apiRequest<Data>({ url, body: variables ? { query, variables } : { query } });
  return rescue<Result | undefined>(() => pick(data));
}

// One field of the `User` root: most operations here are just that.
function askUser<Result>(field: string, query: string, variables?: object, url = appConfig.getUri()) {
  return ask<Root<'User', Record<string, Result>>, Result | undefined>(
    url,
    query,
    variables,
    ({ User }) => User[field],
  );
}

export const fetchUser = (token?: string) =>
  askUser<User | null>('get', GET_USER, undefined, appConfig.getUri(token));

export const getPublicInfo = (variables: { user_id?: number; phone?: string }) =>
  askUser<PublicUser | null>('get', GET_PUBLIC_USER, variables, appConfig.openUri);

type ReviewsInfo = { get: { review: number }; reviews: { total: number } };
export const getReviewsInfo = (variables: { user_id: number }) =>
  ask(appConfig.openUri, GET_REVIEWS_INFO, variables, ({ User }: Root<'User', ReviewsInfo>) => ({
    average: User.get.review,
    total: User.reviews.total,
  }));

export const getReviews = (variables: { user_id: number; offset?: number }) =>
  askUser<{ reviews: Review[]; total: number }>('reviews', USER_REVIEWS, variables, appConfig.openUri);

export const getCounter = (user_id: number) =>
  ask(
    appConfig.openUri,
    LISTING_COUNTER,
    { where: { user_id: { eq: user_id } } },
    ({ Search }: Root<'Search', { count: number }>) => Search.count,
  );

export const getPhones = (variables: { user_id: number }) =>
  askUser<string[]>(
    'getPhones',
    GET_PHONES,
    variables,
    appConfig.tokens.auth.current ? appConfig.getUri() : appConfig.openUri,
  );

export const setUser = (data: Partial<User>) => askUser<User>('update', USER_UPDATE, { data });
export const changePhone = (variables: { nphone: string }) =>
  askUser<User>('changePhone', USER_CHANGE_PHONE, variables);

export async function updateChangePhone(variables: { phone: string; vcode: string }) {
  const device_id = await pushToken();
  return askUser<AuthUser>(
    'updateChangePhone',
    UPDATE_CHANGE_PHONE,
    { ...variables, device_id },
    appConfig.openUri,
  );
}

export const updateFinancialSettings = (variables: {
  iban: string;
  iban_bank: BanksEnum;
  vat_number: string;
}) => askUser<typeof variables>('update', UPDATE_FINANCIAL_SETTINGS, variables);

export const verifyOffice = (variables: { file: string; cert_id: number }) =>
  askUser<User>('verifyOffice', USER_VERIFY_OFFICE, variables);

type OfficeUsers = { Users: { updateLocation: unknown; requestUserRemoval: unknown } };
export const updateOfficeLocation = (variables: { lat: number; lng: number }) =>
  ask(
    appConfig.getUri(),
    UPDATE_OFFICE_LOCATION,
    variables,
    ({ Offices }: Root<'Offices', OfficeUsers>) => Offices.Users.updateLocation,
  );
export const requestUserRemoval = () =>
  ask(
    appConfig.getUri(),
    REQUEST_USER_REMOVAL,
    undefined,
    ({ Offices }: Root<'Offices', OfficeUsers>) => Offices.Users.requestUserRemoval,
  );

export const follow = (user_id: number) => askUser('follow', USER_FOLLOW, { user_id });
export const unFollow = (user_id: number) => askUser('unFollow', USER_UNFOLLOW, { user_id });
export const followed = (user_id: number) => askUser<boolean>('followed', USER_FOLLOWED, { user_id });
export const blocked = (user_id: number) => askUser<boolean>('blocked', USER_BLOCKED, { user_id });
export const block = (user_id: number) => askUser('block', USER_BLOCK, { user_id });
export const unBlock = (user_id: number) => askUser('unBlock', USER_UNBLOCK, { user_id });

export const registerGeneralUserReport = (variables: {
  reported_user_id: number;
  reason: string;
  content: string;
}) =>
  ask(
    appConfig.getUri(),
    REPORT_USER,
    variables,
    ({ Report }: Root<'Report', { registerGeneralUserReport: unknown }>) => Report.registerGeneralUserReport,
  );

export const getMyListings = (variables: {
  offset: number;
  type?: 'for_sale' | 'for_rent';
  published?: boolean;
  sov_campaigned?: boolean;
}) =>
  ask(
    appConfig.getUri(),
    GET_MY_LISTING,
    variables,
    ({ Listing }: Root<'Listing', { getMyListings: MyListingsPage }>) => Listing.getMyListings,
  );

export const fetchExpiredListing = (variables: { from: number }) =>
  askUser<{ listings: ElasticListing[]; total: number }>(
    'expiredListings',
    GET_MY_EXPIRED_LISTING,
    variables,
  );

export const fetchMsgs = () => askUser<number>('msgs', USER_MSGS);
export const generateOTP = () => askUser<string>('generateOTP', USER_GENERATE_OTP);
export const getIAMStatus = () => askUser<IamStatus>('getIAMStatus', GET_IAM_STATUS);

export const addRegaUserId = ({ id }: { id: string }) =>
  askUser('addREGAUserId', ADD_REGA_USER_ID, { rega_user_id: id });

/** "license_verified" and "license_exists" are successes, every other word a refusal. */
export const verifyBmlLicense = (variables: { url: string }) =>
  askUser<string>('verifyBMLLicense', VERIFY_BML_LICENSE, variables);

const REPORT_INTERVAL = 300000;

export async function updateUserLocation({
  forceUpdate,
  ...location
}: {
  forceUpdate?: boolean;
  lat: number;
  lng: number;
}) {
  const now = Date.now();
  const last = await getFromStorage<number>('last_user_location_update', 0);
  if (last + REPORT_INTERVAL > now && !forceUpdate) return undefined;
  const user = await askUser<User>('updateLocation', USER_UPDATE_LOCATION, { location });
  setInStorage('last_user_location_update', now);
  return user;
}
