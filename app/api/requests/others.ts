import type { Answer, Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { APPROVE_AGREEMENT, FIND_SEARCHES, GET_AGREEMENT, GET_DAILY_QUOTA, IGNORE_SEARCH } from './documents';

/** What another user looks for. */
export type UserSearch = NonNullable<
  NonNullable<Answer<'FIND_SEARCHES'>['UsersSearches']['findSearches']>['searches']
>[number];

interface OfRequest {
  user_search_id: number;
}

export const findSearches = (variables: Variables<'FIND_SEARCHES'>) =>
  runQuery('auth', FIND_SEARCHES, ({ UsersSearches }) => UsersSearches.findSearches, variables);

/** How many offers the broker may still make today, in the server's words. */
export const getDailyQuota = () =>
  runQuery('auth', GET_DAILY_QUOTA, ({ UsersSearches }) => UsersSearches.getDailyQuota);

export const ignoreSearch = (request: OfRequest) =>
  runMutation('auth', IGNORE_SEARCH, ({ UsersSearches }) => UsersSearches.ignoreSearch !== false, request);

/** The text that a broker agrees to before an offer. */
export const getAgreement = (request: OfRequest) =>
  runQuery('auth', GET_AGREEMENT, ({ UsersSearches }) => UsersSearches.getAgreement, request);

/** Tells who the requester is. */
export const approveAgreement = (request: OfRequest) =>
  runMutation('auth', APPROVE_AGREEMENT, ({ UsersSearches }) => UsersSearches.approveAgreement, request);
