import type { ResponseData, Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { APPROVE_AGREEMENT, FIND_SEARCHES, GET_AGREEMENT, GET_DAILY_QUOTA, IGNORE_SEARCH } from './documents';

/** A property request of another user. */
export type UserSearch = NonNullable<
  NonNullable<ResponseData<'FIND_SEARCHES'>['UsersSearches']['findSearches']>['searches']
>[number];

interface RequestId {
  user_search_id: number;
}

export const findSearches = (variables: Variables<'FIND_SEARCHES'>) =>
  runQuery('auth', FIND_SEARCHES, ({ UsersSearches }) => UsersSearches.findSearches, variables);

/** Fetches a text that says how many offers the broker may still make today. */
export const getDailyQuota = () =>
  runQuery('auth', GET_DAILY_QUOTA, ({ UsersSearches }) => UsersSearches.getDailyQuota);

export const ignoreSearch = (request: RequestId) =>
  runMutation('auth', IGNORE_SEARCH, ({ UsersSearches }) => UsersSearches.ignoreSearch !== false, request);

/** Fetches the text that a broker must agree to before making an offer. */
export const getAgreement = (request: RequestId) =>
  runQuery('auth', GET_AGREEMENT, ({ UsersSearches }) => UsersSearches.getAgreement, request);

/**
 * Confirms that the broker agrees to the text from `getAgreement`. Returns the user who made the property
 * request.
 */
export const approveAgreement = (request: RequestId) =>
  runMutation('auth', APPROVE_AGREEMENT, ({ UsersSearches }) => UsersSearches.approveAgreement, request);
