import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setLogout } from '@/app/api/users';
import { setUserId } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { forgetQueriesOf } from '@/app/core/queryClient';
import { setInStorage } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import type { User } from '@/app/domain';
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
  return (dispatch: AppDispatch) => {
    appConfig.tokens.auth.current = token;
    setInStorage('token', token);
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
    dispatch(claimListings(user.user_id));
  };
}

export function updateUser({ user }: { user: User }) {
  return (dispatch: AppDispatch) => {
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
  };
}

/**
 * `token` is the login that the request was sent with: an answer that comes after a sign-out, or
 * after another sign-in, changes nothing.
 */
export function fetchLoggedInStatus({ user, token }: { user?: User | null; token: string | null }) {
  return (dispatch: AppDispatch) => {
    if (!user || !token || token !== appConfig.tokens.auth.current) return;
    if (user.user_id) setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
  };
}

function forgetLogin(userId: number | undefined) {
  setInStorage('token', '');
  setInStorage('localUserCache', '');
  appConfig.tokens.auth.current = null;
  intercomLogout();
  if (userId) forgetQueriesOf(userId);
}

export function logout() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    // Started first: the request is built with the token that is cleared next.
    // Its failure has been shown and changes nothing here.
    setLogout().catch(noop);
    const userId = getState().auth.user?.user_id;
    forgetLogin(userId);
    dispatch(loggedOut());
  };
}

/** The server refused the login: the same as `logout`, on this device alone. */
export function resetAuthState() {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const userId = getState().auth.user?.user_id;
    forgetLogin(userId);
    dispatch(slice.actions.userForgotten());
  };
}
