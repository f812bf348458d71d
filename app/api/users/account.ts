import { appConfig } from '@/app/core/config';
import { getMessagingToken } from '@/app/core/push';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import type { User } from '@/app/domain';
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

/** The user's own record, but for what only `fetchUser` reads. */
export interface SignInResult {
  token: string;
  user: User;
}

interface UserAnswer<Field extends string, Result> {
  User: Record<Field, Result>;
}

// The server leaves requests that carry a password out of its logs.
const unlogged = { logging: 'skip' };

export const pushToken = async () => appConfig.tokens.FCMToken ?? (await getMessagingToken());

async function signIn<Field extends string>(field: Field, query: string, variables: object) {
  const device_id = await pushToken();
  const data = await apiRequest<UserAnswer<Field, SignInResult>>({
    url: appConfig.openUri,
    body: { query, variables: { ...variables, device_id } },
    headers: unlogged,
  });
  return rescue<SignInResult | undefined>(() => {
    const { token, user } = data.User[field];
    return { token, user };
  });
}

export const createUser = ({ phone }: { phone: string }) =>
  apiRequest<UserAnswer<'create', { user_id: number }>>({
    url: appConfig.openUri,
    body: { query: CREATE_USER, variables: { phone } },
  });

export const verify = (variables: { phone: string; vcode: string; pw: string }) =>
  signIn('verify', VERIFY_USER, variables);

export const setLogin = ({ phone, password }: { phone: string; password: string }) =>
  signIn('login', LOGIN, { phone, pw: password });

export const changePassword = (variables: { phone: string; pw: string; npw: string }) =>
  signIn('changePassword', CHANGE_PASSWORD, variables);

export const updateForgetPassword = (variables: { phone: string; vcode: string; pw: string }) =>
  signIn('updateForgetPassword', UPDATE_FORGET_PASSWORD, variables);

export async function setLogout() {
  const data = await apiRequest<UserAnswer<'logout', { user_id: number }>>({
    url: appConfig.getUri(),
    body: { query: LOGOUT },
  });
  return rescue(() => data.User.logout);
}

export async function forgetPassword(phone: string) {
  const data = await apiRequest<UserAnswer<'forgetPassword', { user_id: number }>>({
    url: appConfig.openUri,
    body: { query: FORGET_PASSWORD, variables: { phone } },
  });
  return rescue(() => data.User.forgetPassword);
}

export async function requestAccountDeletion() {
  const data = await apiRequest<UserAnswer<'requestAccountDeletion', unknown>>({
    url: appConfig.getUri(),
    body: { query: REQUEST_ACCOUNT_DELETION },
  });
  return rescue(() => data.User.requestAccountDeletion);
}

export async function confirmAccountDeletion({ vcode }: { vcode: string }) {
  const data = await apiRequest<UserAnswer<'confirmAccountDeletion', unknown>>({
    url: appConfig.getUri(),
    body: { query: CONFIRM_ACCOUNT_DELETION, variables: { vcode } },
  });
  return rescue(() => data.User.confirmAccountDeletion);
}

/** The caller shows a refused code at its own field. */
export async function checkVCode({ vcode, phone }: { vcode: string; phone: string }) {
  const data = await apiRequest<UserAnswer<'checkVcode', unknown>>(
    { url: appConfig.openUri, body: { query: CHECK_VCODE, variables: { vcode, phone } } },
    false,
  );
  return rescue(() => data.User.checkVcode);
}
