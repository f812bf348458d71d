import { appConfig } from '@/app/core/config';
import { forThisLogin } from '@/app/core/login';
import { getMessagingToken } from '@/app/core/push';
import { ask } from '../ask';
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

// The server leaves requests that carry a password out of its logs.
const unlogged = { headers: { logging: 'skip' } };

export async function withPushToken<Variables>(variables: Variables) {
  return { ...variables, device_id: appConfig.tokens.FCMToken ?? (await forThisLogin(getMessagingToken())) };
}

export const createUser = ({ phone }: { phone: string }) =>
  ask('open', CREATE_USER, ({ User }) => User.create, { phone });

export const verify = async (variables: { phone: string; vcode: string; pw: string }) =>
  ask('open', VERIFY_USER, ({ User }) => User.verify, await withPushToken(variables), unlogged);

export const setLogin = async ({ phone, password }: { phone: string; password: string }) =>
  ask('open', LOGIN, ({ User }) => User.login, await withPushToken({ phone, pw: password }), unlogged);

export const changePassword = async (variables: { phone: string; pw: string; npw: string }) =>
  ask('open', CHANGE_PASSWORD, ({ User }) => User.changePassword, await withPushToken(variables), unlogged);

export const updateForgetPassword = async (variables: { phone: string; vcode: string; pw: string }) =>
  ask(
    'open',
    UPDATE_FORGET_PASSWORD,
    ({ User }) => User.updateForgetPassword,
    await withPushToken(variables),
    unlogged,
  );

export const setLogout = () => ask('auth', LOGOUT, ({ User }) => User.logout);

export const forgetPassword = (phone: string) =>
  ask('open', FORGET_PASSWORD, ({ User }) => User.forgetPassword, { phone });

export const requestAccountDeletion = () =>
  ask('auth', REQUEST_ACCOUNT_DELETION, ({ User }) => User.requestAccountDeletion);

export const confirmAccountDeletion = ({ vcode }: { vcode: string }) =>
  ask('auth', CONFIRM_ACCOUNT_DELETION, ({ User }) => User.confirmAccountDeletion, { vcode });

/** The caller shows a refused code at its own field. */
export const checkVCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  ask('open', CHECK_VCODE, ({ User }) => User.checkVcode, { vcode, phone }, { showErrors: false });
