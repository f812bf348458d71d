import { createOnce } from '@/app/api/createOnce';
import { runMutation } from '@/app/api/graphql';
import { readUserAnew } from '@/app/state';
import { REMOVE, REMOVE_AND_MOVE_LISTINGS, USER_ACCEPT_JOINING_REQUEST } from './documents';

interface Membership {
  sub_user_id: number;
}

// An invitation is taken once: the next try is refused, although the user has joined.
const findOffice = async () => Boolean((await readUserAnew())?.manager_id) || undefined;

export const acceptJoiningRequest = (variables: Membership) =>
  createOnce(['takeAction', variables.sub_user_id], variables, findOffice, () =>
    runMutation(
      'auth',
      USER_ACCEPT_JOINING_REQUEST,
      ({ Offices }) => Offices.Subscription.takeAction,
      variables,
    ),
  );

// Only `false` refuses these two: a missing answer counts as success.
export const remove = (variables: Membership) =>
  runMutation('auth', REMOVE, ({ Offices }) => Offices.Users.remove !== false, variables);

export const removeAndMoveListings = (variables: Membership) =>
  runMutation(
    'auth',
    REMOVE_AND_MOVE_LISTINGS,
    ({ Offices }) => Offices.Users.removeAndMoveListings !== false,
    variables,
  );
