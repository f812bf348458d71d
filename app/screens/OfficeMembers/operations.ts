import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { runMutation } from '@/app/api/graphql';
import { refetchAndStoreUser } from '@/app/state';
import { REMOVE, REMOVE_AND_MOVE_LISTINGS, USER_ACCEPT_JOINING_REQUEST } from './documents';

interface Membership {
  sub_user_id: number;
}

// Checks whether an earlier request has already added the user to an office. Accepting the same invitation
// again would fail.
const hasJoinedOffice = async () => Boolean((await refetchAndStoreUser())?.manager_id) || undefined;

export const acceptJoiningRequest = (variables: Membership) =>
  createWithoutDuplicates(['takeAction', variables.sub_user_id], variables, hasJoinedOffice, () =>
    runMutation(
      'auth',
      USER_ACCEPT_JOINING_REQUEST,
      ({ Offices }) => Offices.Subscription.takeAction,
      variables,
    ),
  );

// Removing a member fails only if the server returns `false`. A missing result counts as success.
export const remove = (variables: Membership) =>
  runMutation('auth', REMOVE, ({ Offices }) => Offices.Users.remove !== false, variables);

export const removeAndMoveListings = (variables: Membership) =>
  runMutation(
    'auth',
    REMOVE_AND_MOVE_LISTINGS,
    ({ Offices }) => Offices.Users.removeAndMoveListings !== false,
    variables,
  );
