// Increases when a user signs in or out, and when the session expires. A new token for the same user doesn't
// count.
let sessionNumber = 0;
const sessionChangeListeners = new Set<() => void>();

export function notifySessionChange() {
  sessionNumber += 1;
  for (const listener of [...sessionChangeListeners]) listener();
}

/**
 * Thrown when a response arrives after a sign-in, a sign-out, or the end of the session. Don't show this
 * error to the user: the request belongs to the previous session.
 */
export class SessionChangedError extends Error {}

/**
 * Remembers the current session. The returned function returns false once the user has signed in or out, or
 * the session has expired.
 */
export function createSameSessionCheck() {
  const sessionAtStart = sessionNumber;
  return () => sessionAtStart === sessionNumber;
}

/**
 * Returns a promise that rejects with `SessionChangedError` if the user signs out, or another user signs in,
 * before `promise` settles.
 */
export function rejectIfSessionChanged<Result>(promise: Promise<Result>): Promise<Result> {
  const isSameSession = createSameSessionCheck();
  const throwIfSessionChanged = () => {
    if (!isSameSession()) throw new SessionChangedError('The session has changed');
  };
  return promise.then(
    (result) => {
      throwIfSessionChanged();
      return result;
    },
    (error) => {
      throwIfSessionChanged();
      throw error;
    },
  );
}

/**
 * Returns a promise that never settles if the user signs out, or another user signs in, before `promise`
 * settles. Rejecting would let the caller show an error, or continue, for the wrong user.
 */
export const neverSettleAfterSessionChange = <Result>(promise: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    rejectIfSessionChanged(promise).then(resolve, (error) => {
      if (!(error instanceof SessionChangedError)) reject(error);
    });
  });

let tokenRefresh: Promise<unknown> | undefined;

/**
 * Remembers the running token refresh, so that `runAfterPendingTokenRefresh` can wait for the new token. The
 * server may reject the old token before the new token has arrived.
 */
export function trackTokenRefresh<Result>(refresh: Promise<Result>) {
  const trackedRefresh = refresh.finally(() => {
    if (tokenRefresh === trackedRefresh) tokenRefresh = undefined;
  });
  tokenRefresh = trackedRefresh;
  return trackedRefresh;
}

/**
 * Runs the callback once the current token refresh has succeeded or failed, or immediately if there is none.
 */
export function runAfterPendingTokenRefresh(callback: () => void) {
  if (tokenRefresh) tokenRefresh.then(callback, callback);
  else callback();
}

let expiredUserId: number | undefined;
const expiryListeners = new Set<() => void>();

/**
 * Remembers whose session has expired, and runs the `onSessionExpired` listeners. The user's screens stay
 * open, in case the same user signs in again. Pass `undefined` at the next sign-in.
 */
export function setExpiredUserAndNotify(userId: number | undefined) {
  expiredUserId = userId;
  if (userId) for (const listener of [...expiryListeners]) listener();
}

/**
 * Runs the listener when the session expires, before the screens switch to the signed-out state. Returns a
 * function that removes the listener.
 */
export function onSessionExpired(listener: () => void) {
  expiryListeners.add(listener);
  return () => {
    expiryListeners.delete(listener);
  };
}

export const getExpiredUserId = () => expiredUserId;

/**
 * Waits, for example between two steps of a submit. Never resolves if the user signs in or out meanwhile, so
 * that the next step doesn't run for the wrong user.
 */
export const delayWithinSession = (milliseconds: number) =>
  neverSettleAfterSessionChange(new Promise((resolve) => setTimeout(resolve, milliseconds)));

/**
 * Settles like `promise`, or resolves with `undefined` if the user signs in or out first. Mutations of the
 * previous session never settle. Without this function, their loading indicators would never disappear.
 */
export const resolveOnSessionChange = <Result>(promise: Promise<Result>) =>
  new Promise<Result | undefined>((resolve, reject) => {
    const resolveEarly = () => resolve(undefined);
    sessionChangeListeners.add(resolveEarly);
    promise.finally(() => sessionChangeListeners.delete(resolveEarly)).then(resolve, reject);
  });
