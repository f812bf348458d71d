import { appConfig } from '@/app/core/config';
import { forThisLogin } from '@/app/core/login';
import { getMessagingToken } from '@/app/core/push';
import { isRefusal, RefusedError } from '@/app/core/request';
import { ask, order, unlogged } from '../ask';
import { orderOnce } from '../orderOnce';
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
  return { ...variables, device_id: appConfig.tokens.FCMToken ?? (await forThisLogin(getMessagingToken())) };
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
  order('open', CREATE_USER, ({ User }) => User, { phone });

export const setLogin = async (
  { phone, password }: { phone: string; password: string },
  options?: { showErrors: boolean },
) =>
  order('open', LOGIN, ({ User }) => signInOf(User.login), await withPushToken({ phone, pw: password }), {
    ...unlogged,
    ...options,
  });

/**
 * The code or the former password counts once. When the answer was lost, the new password may open
 * the account already.
 */
const setPassword = <Account>(phone: string, password: string, send: () => Promise<Account>) =>
  orderOnce<null, Account | Awaited<ReturnType<typeof setLogin>>>(
    ['setPassword', phone],
    null,
    () =>
      setLogin({ phone, password }, { showErrors: false }).catch((error) => {
        if (!isRefusal(error)) throw new RefusedError(error.message);
        return undefined;
      }),
    send,
  );

export const verify = (variables: { phone: string; vcode: string; pw: string }) =>
  setPassword(variables.phone, variables.pw, async () =>
    order('open', VERIFY_USER, ({ User }) => signInOf(User.verify), await withPushToken(variables), unlogged),
  );

export const changePassword = (variables: { phone: string; pw: string; npw: string }) =>
  setPassword(variables.phone, variables.npw, async () =>
    order(
      'open',
      CHANGE_PASSWORD,
      ({ User }) => signInOf(User.changePassword),
      await withPushToken(variables),
      unlogged,
    ),
  );

/** The password is changed even where nobody is signed in with it. */
export const updateForgetPassword = (variables: { phone: string; vcode: string; pw: string }) =>
  setPassword(variables.phone, variables.pw, async () =>
    order(
      'open',
      UPDATE_FORGET_PASSWORD,
      ({ User }) => User.updateForgetPassword,
      await withPushToken(variables),
      unlogged,
    ),
  );

/** Ends the login in force, or the one of the options. */
export const setLogout = (options?: { token: string; showErrors: boolean }) =>
  ask('auth', LOGOUT, ({ User }) => User.logout, undefined, options);

/** Sends a code to the number; nothing is said of it. */
export const forgetPassword = (phone: string) =>
  order('open', FORGET_PASSWORD, ({ User }) => User, { phone });

// To these two requests `false` alone is a refusal.
export const requestAccountDeletion = () =>
  order('auth', REQUEST_ACCOUNT_DELETION, ({ User }) => User.requestAccountDeletion !== false);

export const confirmAccountDeletion = ({ vcode }: { vcode: string }) =>
  order('auth', CONFIRM_ACCOUNT_DELETION, ({ User }) => User.confirmAccountDeletion !== false, { vcode });

/** The caller shows a refused code at its own field. */
export const checkVCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  ask('open', CHECK_VCODE, ({ User }) => User.checkVcode, { vcode, phone }, { showErrors: false });
