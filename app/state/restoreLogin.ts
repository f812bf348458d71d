import { fetchUser } from '@/app/api/users';
import { logUserProperties } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { getFromStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { isKnownOffline } from '@/platform/network';
import { keepUser, login, tokenKey, updateUser, userKey } from './auth';

export async function fetchLocalToken() {
  const token = await getFromStorage(tokenKey);
  if (!token) return undefined;
  appConfig.tokens.auth.current = token;
  return token;
}

let running: Promise<void> | undefined;

/** `showErrors` is false where a failure would take the place of news that counts more. */
export function fetchAuthState({ showErrors = true } = {}) {
  const run = restore(showErrors).finally(() => {
    if (running === run) running = undefined;
  });
  running = run;
  return run;
}

/** The user as the server knows them now. Fails where it cannot be asked. */
export async function readUserAnew() {
  const user = await fetchUser();
  if (user) appStore.dispatch(updateUser({ user }));
  return user;
}

/**
 * Ends when the user of a stored login is known, or cannot be; nothing when there is none to wait
 * for. Where the start has failed to find the user, this tries again.
 */
export function loginBeingRestored() {
  const isAwaited = appConfig.tokens.auth.current && !appStore.getState().auth.user;
  return isAwaited ? (running ?? fetchAuthState()) : undefined;
}

/**
 * Shows the stored user at once, then the server's. Each step first checks that the login it
 * works for is still the one in force: the user may have signed out, or signed in as somebody
 * else, while an answer was on its way.
 */
async function restore(showErrors: boolean) {
  if (isKnownOffline()) return;

  const before = appConfig.tokens.auth.current;
  const token = await getFromStorage(tokenKey);
  const now = appConfig.tokens.auth.current;
  if (!token || (now !== before && now !== token)) return;
  appConfig.tokens.auth.current = token;
  const isCurrent = () => appConfig.tokens.auth.current === token;

  const cached = await getFromStorage(userKey);
  if (cached && isCurrent() && !appStore.getState().auth.user) {
    logUserProperties(cached);
    appStore.dispatch(login({ token, user: cached }));
  }

  // A refused login has been signed out by then, or is with the next request that shows its errors;
  // after any other failure the user stays signed in with what is known.
  const user = await fetchUser(token, showErrors).catch(() => undefined);
  if (!user || !isCurrent()) return;
  logUserProperties(user);
  appStore.dispatch(login({ token, user }));
  await keepUser(user);
}
