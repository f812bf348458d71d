import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetUserProperties, setUserId } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { openMapAsRoot } from '@/app/core/navigation';
import { refetchFailed, removeUserQueries } from '@/app/core/queryClient';
import { getExpiredUser, notifySessionChange, setExpiredUser } from '@/app/core/session';
import { aNumber, aText, orNull, recordWith } from '@/app/core/shapes';
import { setInStorage, storageKey } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import type { User } from '@/app/domain';
import { deleteDocuments } from '@/platform/files';
import { claimDrafts } from './drafts';
import { endOnServer } from './formerLogins';
import { claimListings } from './listing';
import { intercomLogout } from './messenger';
import { loggedOut } from './signOut';

export interface AuthState {
  user: User | null;
}

declare global {
  interface AppState {
    auth: AuthState;
  }
}

export const tokenKey = storageKey('token', aText, '');
const someText = orNull(aText);
const someNumber = orNull(aNumber);
// What pages write of their user.
const aUser = recordWith<User>({
  user_id: aNumber,
  phone: someNumber,
  name: someText,
  img: someText,
  about: someText,
  email: someText,
  iban: someText,
  vat_number: someText,
  bml_license_number: someText,
  points_balance: someNumber,
});
export const userKey = storageKey<User | ''>('localUserCache', aUser, '');

/** The next start shows this user at once. What proves them to the messenger stays out of it. */
export const keepUser = (user: User) => setInStorage(userKey, { ...user, android_intercom_hmac: null });

const initialState: AuthState = { user: null };
// Milliseconds until the drawers over the pages are gone.
const CLOSING = 50;

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    userChanged: (state, { payload }: PayloadAction<User>) => {
      state.user = payload;
    },
    userForgotten: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(loggedOut, () => initialState);
  },
});

export const authReducer = slice.reducer;

/** The pages that wait for a user whose login has run out are for nobody else. */
function endWaiting(userId: number) {
  return (dispatch: AppDispatch) => {
    const former = getExpiredUser();
    setExpiredUser(undefined);
    if (!former || former === userId) return;
    openMapAsRoot();
    removeUserQueries(former);
    dispatch(loggedOut());
  };
}

export function login({ token, user }: { token: string; user: User }) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const { tokens } = appConfig;
    const isBack = getExpiredUser() === user.user_id;
    dispatch(endWaiting(user.user_id));
    // A stored login whose user is still on the way is no new one either.
    if (user.user_id !== getState().auth.user?.user_id && token !== tokens.auth.current)
      notifySessionChange();
    tokens.auth.current = token;
    setInStorage(tokenKey, token);
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
    dispatch(claimListings(user.user_id));
    dispatch(claimDrafts(user.user_id));
    if (isBack) refetchFailed();
  };
}

/**
 * The server has given the signed-in user another login. It takes the place of the old one: as a
 * guest in between they would lose what they have begun. Their own record may hold more than `user`.
 */
export function replaceLogin({ token, user }: { token: string; user: Partial<User> }) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const former = appConfig.tokens.auth.current;
    const known = getState().auth.user;
    if (!former || !known) return;
    const record = { ...known, ...user };
    dispatch(login({ token, user: record }));
    keepUser(record);
    endOnServer(former);
  };
}

/** A newer record of the signed-in user. Another user's is refused, however late it comes. */
export function updateUser({ user }: { user: User }) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    if (user.user_id !== getState().auth.user?.user_id) return;
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
  };
}

/** For operations that answer with the user's record, or without it. */
export const fetchLoggedInStatus =
  ({ user }: { user?: User | null }) =>
  (dispatch: AppDispatch) => {
    if (user) dispatch(updateUser({ user }));
  };

function forgetLogin(userId: number | undefined) {
  return (dispatch: AppDispatch) => {
    setInStorage(tokenKey, '');
    setInStorage(userKey, '');
    appConfig.tokens.auth.current = null;
    intercomLogout();
    forgetUserProperties();
    deleteDocuments().catch(noop);
    // What they have begun waits for them, and for nobody else.
    if (userId) dispatch(claimDrafts(userId));
  };
}

export function logout() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    notifySessionChange();
    const token = appConfig.tokens.auth.current;
    if (token) endOnServer(token);
    const userId = getState().auth.user?.user_id;
    dispatch(forgetLogin(userId));
    if (userId) removeUserQueries(userId);
    dispatch(loggedOut());
  };
}

/**
 * The server refused the login, which has run out. The user is a guest from now on, but their pages
 * wait for them to sign in again.
 */
export function resetAuthState() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    notifySessionChange();
    const userId = getState().auth.user?.user_id;
    setExpiredUser(userId);
    dispatch(forgetLogin(userId));
    // What lies over their pages closes first: once a page is frozen, nothing does.
    setTimeout(() => {
      if (!appConfig.tokens.auth.current) dispatch(slice.actions.userForgotten());
    }, CLOSING);
  };
}
