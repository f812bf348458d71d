import { ask } from '@/app/api/ask';
import { REMOVE, REMOVE_AND_MOVE_LISTINGS, USER_ACCEPT_JOINING_REQUEST } from './documents';

interface Membership {
  sub_user_id: number;
}

/** True once the user has joined. */
export const acceptJoiningRequest = (variables: Membership) =>
  ask('auth', USER_ACCEPT_JOINING_REQUEST, ({ Offices }) => Offices.Subscription.takeAction, variables);

export const remove = (variables: Membership) =>
  ask('auth', REMOVE, ({ Offices }) => Offices.Users.remove, variables);

export const removeAndMoveListings = (variables: Membership) =>
  ask('auth', REMOVE_AND_MOVE_LISTINGS, ({ Offices }) => Offices.Users.removeAndMoveListings, variables);
