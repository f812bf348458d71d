import { appConfig } from '@/app/core/config';
import { getMessagingToken } from '@/app/core/push';
import { isRejection, RefusedError } from '@/app/core/request';
import { dropOnSessionChange } from '@/app/core/session';
import { createOnce } from '../createOnce';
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
    device_id: appConfig.tokens.FCMToken ?? (await dropOnSessionChange(getMessagingToken())),
  };
}

interface SignIn<User> {
  token?: string | null;
  user?: User | null;
}

/** Nobody is signed in without both. */
export const signInOf = <User>(answer?: SignIn<User> | null) =>
  answer?.token && answer.user ? { token: answer.token, user: answer.user } : null;

/** Sends a code to the number; nothing is said of it. */
export const createUser = ({ phone }: { phone: string }) =>
  runMutation('open', CREATE_USER, ({ User }) => User, { phone });

export const setLogin = async (
  { phone, password }: { phone: string; password: string },
  options?: { showErrors: boolean },
) =>
  runMutation(
    'open',
    LOGIN,
    ({ User }) => signInOf(User.login),
    await withPushToken({ phone, pw: password }),
    {
      ...withoutServerLog,
      ...options,
    },
  );

const sendChange = async (
  change: { phone: string; pw: string; npw: string },
  options?: { showErrors: boolean },
) =>
  runMutation(
    'open',
    CHANGE_PASSWORD,
    ({ User }) => signInOf(User.changePassword),
    await withPushToken(change),
    {
      ...withoutServerLog,
      ...options,
    },
  );

const unlessRefused = <Account>(answer: Promise<Account>) =>
  answer.catch((error) => {
    if (!isRejection(error)) throw new RefusedError(error.message);
    return undefined;
  });

// The last one sent for each number. It may be in force, though nobody has said so.
const sentPasswords = new Map<string, string>();

/**
 * `proof`, the code or the former password, counts once. When the answer was lost, the new password
 * may open the account already, or the one before its correction. With another proof nobody gets at
 * what was sent.
 */
function setPassword<Account extends NonNullable<unknown>>(
  { phone, proof, password }: { phone: string; proof: string; password: string },
  send: () => Promise<Account>,
) {
  const quietly = { showErrors: false };
  return createOnce<null, Account | Awaited<ReturnType<typeof setLogin>>>(
    ['setPassword', phone, proof],
    null,
    async () => {
      const account = await unlessRefused(setLogin({ phone, password }, quietly));
      const pw = sentPasswords.get(phone);
      if (account || !pw || pw === password) return account;
      return unlessRefused(sendChange({ phone, pw, npw: password }, quietly));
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
      ({ User }) => signInOf(User.verify),
      await withPushToken(account),
      withoutServerLog,
    ),
  );

export const changePassword = (change: { phone: string; pw: string; npw: string }) =>
  setPassword({ phone: change.phone, proof: change.pw, password: change.npw }, () => sendChange(change));

/** The password is changed even where nobody is signed in with it. */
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

/** Ends the login in force, or the one of the options. */
export const setLogout = (options?: { token: string; showErrors: boolean }) =>
  runQuery('auth', LOGOUT, ({ User }) => User.logout, undefined, options);

/** Sends a code to the number; nothing is said of it. */
export const forgetPassword = (phone: string) =>
  runMutation('open', FORGET_PASSWORD, ({ User }) => User, { phone });

// To these two requests `false` alone is a refusal.
export const requestAccountDeletion = () =>
  runMutation('auth', REQUEST_ACCOUNT_DELETION, ({ User }) => User.requestAccountDeletion !== false);

export const confirmAccountDeletion = ({ vcode }: { vcode: string }) =>
  runMutation('auth', CONFIRM_ACCOUNT_DELETION, ({ User }) => User.confirmAccountDeletion !== false, {
    vcode,
  });

/** The caller shows a refused code at its own field. */
export const checkVCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  runQuery('open', CHECK_VCODE, ({ User }) => User.checkVcode, { vcode, phone }, { showErrors: false });
