import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setLogout } from '@/app/api/users';
import { setUserId } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { loginChanged } from '@/app/core/login';
import { forgetQueriesOf } from '@/app/core/queryClient';
import { aNumber, aText, recordWith } from '@/app/core/shapes';
import { setInStorage, storageKey } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import type { User } from '@/app/domain';
import { claimListings } from './listing';
import { intercomLogout } from './messenger';
import { claimDrafts } from './newListing';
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
export const userKey = storageKey<User | ''>('localUserCache', recordWith<User>({ user_id: aNumber }), '');

const initialState: AuthState = { user: null };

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

export function login({ token, user }: { token: string; user: User }) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const { tokens } = appConfig;
    // A stored login whose user is still on the way is no new one either.
    if (user.user_id !== getState().auth.user?.user_id && token !== tokens.auth.current) loginChanged();
    tokens.auth.current = token;
    setInStorage(tokenKey, token);
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
    dispatch(claimListings(user.user_id));
    dispatch(claimDrafts(user.user_id));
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
    setInStorage(userKey, record);
    setLogout({ token: former, showErrors: false }).catch(noop);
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
    if (!userId) return;
    forgetQueriesOf(userId);
    // What they have begun waits for them, and for nobody else.
    dispatch(claimDrafts(userId));
  };
}

export function logout() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    loginChanged();
    // Started before the token is cleared, which it needs. Its failure has been shown and
    // changes nothing here.
    setLogout().catch(noop);
    const userId = getState().auth.user?.user_id;
    dispatch(forgetLogin(userId));
    dispatch(loggedOut());
  };
}

/** The server refused the login: the same as `logout`, on this device alone. */
export function resetAuthState() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    loginChanged();
    const userId = getState().auth.user?.user_id;
    dispatch(forgetLogin(userId));
    dispatch(slice.actions.userForgotten());
  };
}
