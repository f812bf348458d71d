import { fetchUser } from '@/app/api/users';
import { logUserProperties } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { getExpiredUserId } from '@/app/core/session';
import { getFromStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { isKnownOffline } from '@/platform/network';
import { login, tokenKey, updateUser, userKey } from './auth';

export async function fetchLocalToken() {
  const token = await getFromStorage(tokenKey);
  if (!token) return undefined;
  appConfig.tokens.auth.current = token;
  return token;
}

let pendingRestore: Promise<void> | undefined;

/**
 * Restores the stored session. Set `showErrors` to false if an error message could replace a more important
 * message.
 */
export function fetchAuthState({ showErrors = true } = {}) {
  const run = restoreSession(showErrors).finally(() => {
    if (pendingRestore === run) pendingRestore = undefined;
  });
  pendingRestore = run;
  return run;
}

/**
 * Signs in with the response to a sign-in request. Then fetches the user, because that response lacks some
 * fields, for example whether the user can promote listings.
 */
export function loginAndFetchUser(session: { token: string; user: User }) {
  appStore.dispatch(login(session));
  fetchAuthState({ showErrors: false });
}

/** Fetches the signed-in user from the server and updates the Redux store. Rejects if the request fails. */
export async function refetchAndStoreUser() {
  const user = await fetchUser();
  if (user) appStore.dispatch(updateUser({ user }));
  return user;
}

/**
 * Returns a promise that resolves when the user of the stored session has been loaded, or can't be loaded.
 * Returns undefined if there is no session to restore. If the user couldn't be loaded when the app started,
 * loads the user again.
 */
export function waitForSessionRestore() {
  const needsRestore = appConfig.tokens.auth.current && !appStore.getState().auth.user;
  return needsRestore ? (pendingRestore ?? fetchAuthState()) : undefined;
}

/**
 * Shows the stored user first, then the user from the server. Checks before each step whether the token is
 * still the current one, because the user may have signed out or changed accounts meanwhile.
 */
async function restoreSession(showErrors: boolean) {
  // After a session has expired, the screens wait for the same user to sign in again. In a browser, the stored
  // session may be another user's, from another tab.
  if (isKnownOffline() || getExpiredUserId()) return;

  const tokenAtStart = appConfig.tokens.auth.current;
  // In a browser, another tab may have stored another user's token. This tab keeps the user that it shows.
  const token = appStore.getState().auth.user ? tokenAtStart : await getFromStorage(tokenKey);
  const tokenNow = appConfig.tokens.auth.current;
  if (!token || (tokenNow !== tokenAtStart && tokenNow !== token)) return;
  appConfig.tokens.auth.current = token;
  const isCurrent = () => appConfig.tokens.auth.current === token;

  const cached = await getFromStorage(userKey);
  if (cached && isCurrent() && !appStore.getState().auth.user) {
    logUserProperties(cached);
    appStore.dispatch(login({ token, user: cached }));
  }

  // If this request fails, the user stays signed in with the stored data. Only a rejected token signs the
  // user out. If `showErrors` is false, the user is signed out later, by the next request that shows errors.
  const user = await fetchUser(token, showErrors).catch(() => undefined);
  const isStored = (await getFromStorage(tokenKey)) === token;
  if (!user || !isCurrent()) return;
  logUserProperties(user);
  // If another tab has signed in since, `login` would replace its session and delete its user's favorites.
  if (!isStored) return appStore.dispatch(updateUser({ user }));
  appStore.dispatch(login({ token, user }));
}
