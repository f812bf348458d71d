import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAnalyticsUser, setUserId } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { openMapAsRoot } from '@/app/core/navigation';
import { createNullableParser, createObjectParser, parseNumber, parseString } from '@/app/core/parsers';
import { removeUserQueries, resumeUserQueries } from '@/app/core/queryClient';
import { getExpiredUserId, notifySessionChange, setExpiredUserAndNotify } from '@/app/core/session';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import type { User } from '@/app/domain';
import { deleteDownloadedDocuments } from '@/platform/files';
import { clearDraftsOfOtherUser } from './drafts';
import { setPublished } from './filter';
import { clearFavoritesAndHistoryOfOtherUser } from './listing';
import { intercomLogout } from './messenger';
import { signOutOnServer } from './pendingSignOuts';
import { loggedOut } from './signOut';

export interface AuthState {
  user: User | null;
}

declare global {
  interface RootState {
    auth: AuthState;
  }
}

export const tokenKey = defineStorageKey('token', parseString, '');
const parseNullableString = createNullableParser(parseString);
const parseNullableNumber = createNullableParser(parseNumber);
// Validates the stored user. Only fields that screens display or edit are checked.
const parseUser = createObjectParser<User>({
  user_id: parseNumber,
  phone: parseNullableNumber,
  name: parseNullableString,
  img: parseNullableString,
  about: parseNullableString,
  email: parseNullableString,
  iban: parseNullableString,
  vat_number: parseNullableString,
  bml_license_number: parseNullableString,
  points_balance: parseNullableNumber,
});
export const userKey = defineStorageKey<User | ''>('localUserCache', parseUser, '');

const initialState: AuthState = { user: null };
// Time for open drawers to close, in milliseconds.
const DRAWER_CLOSE_TIME = 50;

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

/** Discards the open screens of a user whose session expired, if a different user signs in. */
function discardScreensOfExpiredUser(userId: number) {
  return (dispatch: AppDispatch) => {
    const expiredUserId = getExpiredUserId();
    setExpiredUserAndNotify(undefined);
    if (!expiredUserId || expiredUserId === userId) return;
    openMapAsRoot();
    removeUserQueries(expiredUserId);
    dispatch(loggedOut());
  };
}

export function login({ token, user }: { token: string; user: User }) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const { tokens } = appConfig;
    const isReturningUser = getExpiredUserId() === user.user_id;
    dispatch(discardScreensOfExpiredUser(user.user_id));
    // Don't report a session change when the app restores the stored session at startup. In this case, the
    // token is already set, and only the user is missing.
    if (user.user_id !== getState().auth.user?.user_id && token !== tokens.auth.current)
      notifySessionChange();
    tokens.auth.current = token;
    setInStorage(tokenKey, token);
    // The next app start shows this user immediately. `android_intercom_hmac` isn't stored, because this secret
    // identifies the user to the support chat.
    setInStorage(userKey, { ...user, android_intercom_hmac: null });
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
    dispatch(clearFavoritesAndHistoryOfOtherUser(user.user_id));
    dispatch(clearDraftsOfOtherUser(user.user_id));
    if (isReturningUser) resumeUserQueries(user.user_id);
  };
}

/**
 * Replaces the token of the signed-in user. Doesn't sign out in between, because that would discard
 * unfinished work. `user` may contain only some fields, so it is merged into the current user.
 */
export function replaceTokenAndMergeUser({ token, user }: { token: string; user: Partial<User> }) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const oldToken = appConfig.tokens.auth.current;
    const currentUser = getState().auth.user;
    if (!oldToken || !currentUser) return;
    dispatch(login({ token, user: { ...currentUser, ...user } }));
    signOutOnServer(oldToken);
  };
}

/** Updates the signed-in user. Ignores data of any other user, for example from a late response. */
export function updateUser({ user }: { user: User }) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    if (user.user_id !== getState().auth.user?.user_id) return;
    setUserId(String(user.user_id));
    dispatch(slice.actions.userChanged(user));
  };
}

/** Updates the signed-in user from a response. Does nothing if the response contains no user. */
export const fetchLoggedInStatus =
  ({ user }: { user?: User | null }) =>
  (dispatch: AppDispatch) => {
    if (user) dispatch(updateUser({ user }));
  };

function clearStoredSession() {
  setInStorage(tokenKey, '');
  setInStorage(userKey, '');
}

function clearSessionData(userId: number | undefined) {
  return (dispatch: AppDispatch) => {
    appConfig.tokens.auth.current = null;
    intercomLogout();
    clearAnalyticsUser();
    deleteDownloadedDocuments().catch(noop);
    // Keep the user's listing drafts for their next sign-in. If another user signs in, the drafts are
    // deleted.
    if (userId) dispatch(clearDraftsOfOtherUser(userId));
  };
}

export function logout() {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    notifySessionChange();
    const token = appConfig.tokens.auth.current;
    if (token) signOutOnServer(token);
    const userId = getState().auth.user?.user_id;
    clearStoredSession();
    dispatch(clearSessionData(userId));
    if (userId) removeUserQueries(userId);
    dispatch(loggedOut());
  };
}

/**
 * Ends a session that the server rejected as expired. The user becomes a guest, but their open screens are
 * kept until they sign in again.
 */
export function resetAuthState() {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    notifySessionChange();
    const userId = getState().auth.user?.user_id;
    const expiredToken = appConfig.tokens.auth.current;
    // In a browser, the user may have signed in again in another tab. Keep that session.
    getFromStorage(tokenKey).then((token) => token === expiredToken && clearStoredSession());
    setExpiredUserAndNotify(userId);
    dispatch(clearSessionData(userId));
    // Only subscribers can search for unpublished listings, so others couldn't turn this filter off.
    dispatch(setPublished(true));
    // Wait until open drawers have closed before removing the user from the store. Without a user, the screen
    // is frozen, and its drawers can't close anymore.
    setTimeout(() => {
      if (!appConfig.tokens.auth.current) dispatch(slice.actions.userForgotten());
    }, DRAWER_CLOSE_TIME);
  };
}
