import { appConfig } from '@/app/core/config';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import type { AuthUser, ElasticListing, PublicUser, Review, User } from '@/app/domain';
import type {
  GetMyListingQuery,
  GetMyListingQueryVariables,
  GetReviewsInfoQuery,
  GetUserQuery,
  IamStatus,
  UpdateFinancialSettingsMutationVariables,
} from '@/contract/generated';
import { ask } from '../ask';
import { pushToken } from './account';
import {
  ADD_REGA_USER_ID,
  GET_IAM_STATUS,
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

// One field of the `User` root: most operations here are just that.
const askUser = <Result>(
  field: string,
  query: string,
  variables?: object,
  endpoint: 'open' | 'auth' = 'auth',
) => ask<Result>(endpoint, ['User', field], query, variables);

export async function fetchUser(token?: string) {
  const data = await apiRequest<GetUserQuery>({ url: appConfig.getUri(token), body: { query: GET_USER } });
  return rescue(() => data.User.get, null);
}

export const getPublicInfo = (variables: { user_id?: number; phone?: string }) =>
  askUser<PublicUser>('get', GET_PUBLIC_USER, variables, 'open');

export async function getReviewsInfo(variables: { user_id: number }) {
  const data = await apiRequest<GetReviewsInfoQuery>({
    url: appConfig.openUri,
    body: { query: GET_REVIEWS_INFO, variables },
  });
  return rescue(() => {
    const { get, reviews } = data.User;
    return get && { average: get.review ?? 0, total: reviews.total };
  }, null);
}

export const getReviews = (variables: { user_id: number; offset?: number }) =>
  askUser<{ reviews: Review[]; total: number }>('reviews', USER_REVIEWS, variables, 'open');

export const getCounter = (user_id: number) =>
  ask<number>('open', ['Search', 'count'], LISTING_COUNTER, { where: { user_id: { eq: user_id } } });

export const getPhones = (variables: { user_id: number }) =>
  askUser<string[]>('getPhones', GET_PHONES, variables, appConfig.tokens.auth.current ? 'auth' : 'open');

export const setUser = (data: Partial<User>) => askUser<User>('update', USER_UPDATE, { data });
export const changePhone = (variables: { nphone: string }) =>
  askUser<User>('changePhone', USER_CHANGE_PHONE, variables);

export async function updateChangePhone(variables: { phone: string; vcode: string }) {
  const device_id = await pushToken();
  return askUser<AuthUser>('updateChangePhone', UPDATE_CHANGE_PHONE, { ...variables, device_id }, 'open');
}

export const updateFinancialSettings = (variables: UpdateFinancialSettingsMutationVariables) =>
  askUser<typeof variables>('update', UPDATE_FINANCIAL_SETTINGS, variables);

export const verifyOffice = (variables: { file: string; cert_id: number }) =>
  askUser<User>('verifyOffice', USER_VERIFY_OFFICE, variables);

const office = ['Offices', 'Users'] as const;

export async function updateOfficeLocation(variables: { lat: number; lng: number }) {
  const users = await ask<{ updateLocation: unknown }>('auth', office, UPDATE_OFFICE_LOCATION, variables);
  return users?.updateLocation;
}

export async function requestUserRemoval() {
  const users = await ask<{ requestUserRemoval: unknown }>('auth', office, REQUEST_USER_REMOVAL);
  return users?.requestUserRemoval;
}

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
}) => ask<boolean>('auth', ['Report', 'registerGeneralUserReport'], REPORT_USER, variables);

export const getMyListings = (variables: GetMyListingQueryVariables) =>
  ask<GetMyListingQuery['Listing']['getMyListings']>(
    'auth',
    ['Listing', 'getMyListings'],
    GET_MY_LISTING,
    variables,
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
