import { appConfig } from '@/app/core/config';
import { getMessagingToken } from '@/app/core/push';
import { isFinalFailure, MutationFailedError } from '@/app/core/request';
import { neverSettleAfterSessionChange } from '@/app/core/session';
import { createWithoutDuplicates } from '../createWithoutDuplicates';
import { runMutation, runQuery, withoutServerLog } from '../graphql';
import {
  CHANGE_PASSWORD,
  CHECK_VCODE,
  CONFIRM_ACCOUNT_DELETION,
  CREATE_USER,
  FORGET_PASSWORD,
  LOGIN,
  LOGOUT,
  REQUEST_ACCOUNT_DELETION,
  UPDATE_FORGET_PASSWORD,
  VERIFY_USER,
} from './documents';

export async function withPushToken<Variables>(variables: Variables) {
  return {
    ...variables,
    device_id: appConfig.tokens.FCMToken ?? (await neverSettleAfterSessionChange(getMessagingToken())),
  };
}

interface SignInData<User> {
  token?: string | null;
  user?: User | null;
}

/** Returns the token and the user of a sign-in response, or null if one of them is missing. */
export const parseSignIn = <User>(data?: SignInData<User> | null) =>
  data?.token && data.user ? { token: data.token, user: data.user } : null;

/** Starts the registration of a phone number. The server sends a code to the number. */
export const createUser = ({ phone }: { phone: string }) =>
  runMutation('open', CREATE_USER, ({ User }) => User, { phone });

export const setLogin = async (
  { phone, password }: { phone: string; password: string },
  options?: { showErrors: boolean },
) =>
  runMutation(
    'open',
    LOGIN,
    ({ User }) => parseSignIn(User.login),
    await withPushToken({ phone, pw: password }),
    {
      ...withoutServerLog,
      ...options,
    },
  );

const sendPasswordChange = async (
  change: { phone: string; pw: string; npw: string },
  options?: { showErrors: boolean },
) =>
  runMutation(
    'open',
    CHANGE_PASSWORD,
    ({ User }) => parseSignIn(User.changePassword),
    await withPushToken(change),
    {
      ...withoutServerLog,
      ...options,
    },
  );

const undefinedIfRejected = <Account>(request: Promise<Account>) =>
  request.catch((error) => {
    if (!isFinalFailure(error)) throw new MutationFailedError(error.message);
    return undefined;
  });

// The last new password sent for each phone number. If the response was lost, the server may have saved this
// password. The next attempt then needs it as the old password.
const sentPasswords = new Map<string, string>();

/**
 * Sets a new password. `proof` is the code from an SMS or the old password, and works only once.
 *
 * If the response to an attempt is lost, the server may have changed the password already, and `proof` no
 * longer works. The next attempt with the same `proof` therefore starts with these steps:
 * 1. Try to sign in with the entered password.
 * 2. If the server rejects this password, and the lost attempt sent a different one, try to replace the
 *    password from the lost attempt with the entered password.
 *
 * `proof` is sent again only if the server has rejected these steps.
 */
function setPassword<Account extends NonNullable<unknown>>(
  { phone, proof, password }: { phone: string; proof: string; password: string },
  send: () => Promise<Account>,
) {
  const withoutToast = { showErrors: false };
  return createWithoutDuplicates<null, Account | Awaited<ReturnType<typeof setLogin>>>(
    ['setPassword', phone, proof],
    null,
    async () => {
      const account = await undefinedIfRejected(setLogin({ phone, password }, withoutToast));
      const sentPassword = sentPasswords.get(phone);
      if (account || !sentPassword || sentPassword === password) return account;
      return undefinedIfRejected(
        sendPasswordChange({ phone, pw: sentPassword, npw: password }, withoutToast),
      );
    },
    () => {
      sentPasswords.set(phone, password);
      return send();
    },
  );
}

export const verify = (account: { phone: string; vcode: string; pw: string }) =>
  setPassword({ phone: account.phone, proof: account.vcode, password: account.pw }, async () =>
    runMutation(
      'open',
      VERIFY_USER,
      ({ User }) => parseSignIn(User.verify),
      await withPushToken(account),
      withoutServerLog,
    ),
  );

export const changePassword = (change: { phone: string; pw: string; npw: string }) =>
  setPassword({ phone: change.phone, proof: change.pw, password: change.npw }, () =>
    sendPasswordChange(change),
  );

/**
 * Sets a new password for a user who has forgotten the old one. A response without a token is a success too,
 * because the server has changed the password.
 */
export const updateForgetPassword = (account: { phone: string; vcode: string; pw: string }) =>
  setPassword({ phone: account.phone, proof: account.vcode, password: account.pw }, async () =>
    runMutation(
      'open',
      UPDATE_FORGET_PASSWORD,
      ({ User }) => User.updateForgetPassword,
      await withPushToken(account),
      withoutServerLog,
    ),
  );

/** Signs out the current session, or the session of `options.token`. */
export const setLogout = (options?: { token: string; showErrors: boolean }) =>
  runQuery('auth', LOGOUT, ({ User }) => User.logout, undefined, options);

/** Sends a code for a new password to the phone number. */
export const forgetPassword = (phone: string) =>
  runMutation('open', FORGET_PASSWORD, ({ User }) => User, { phone });

// For account deletion, an empty result means success too. Only `false` means failure.
export const requestAccountDeletion = () =>
  runMutation('auth', REQUEST_ACCOUNT_DELETION, ({ User }) => User.requestAccountDeletion !== false);

export const confirmAccountDeletion = ({ vcode }: { vcode: string }) =>
  runMutation('auth', CONFIRM_ACCOUNT_DELETION, ({ User }) => User.confirmAccountDeletion !== false, {
    vcode,
  });

/**
 * Checks a code from an SMS. Shows no toast for a wrong code, because the caller shows the error next to the
 * input.
 */
export const checkVCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  runQuery('open', CHECK_VCODE, ({ User }) => User.checkVcode, { vcode, phone }, { showErrors: false });
