import { appConfig } from '@/app/core/config';
import { forThisLogin } from '@/app/core/login';
import { getMessagingToken } from '@/app/core/push';
import { ask, order, unlogged } from '../ask';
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

export const verify = async (variables: { phone: string; vcode: string; pw: string }) =>
  order('open', VERIFY_USER, ({ User }) => signInOf(User.verify), await withPushToken(variables), unlogged);

export const setLogin = async ({ phone, password }: { phone: string; password: string }) =>
  order(
    'open',
    LOGIN,
    ({ User }) => signInOf(User.login),
    await withPushToken({ phone, pw: password }),
    unlogged,
  );

export const changePassword = async (variables: { phone: string; pw: string; npw: string }) =>
  order(
    'open',
    CHANGE_PASSWORD,
    ({ User }) => signInOf(User.changePassword),
    await withPushToken(variables),
    unlogged,
  );

/** The password is changed even where nobody is signed in with it. */
export const updateForgetPassword = async (variables: { phone: string; vcode: string; pw: string }) =>
  order(
    'open',
    UPDATE_FORGET_PASSWORD,
    ({ User }) => User.updateForgetPassword,
    await withPushToken(variables),
    unlogged,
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
