// Counts the logins of this run: another user signed in, or somebody out. A new token for the
// same user is none.
let logins = 0;
const waiting = new Set<() => void>();

export function notifySessionChange() {
  logins += 1;
  for (const end of [...waiting]) end();
}

/** The answer belongs to a login that is over. Whoever meets this error shows nothing. */
export class SessionChangedError extends Error {}

/** The answer tells later whether this login still holds. */
export function trackSession() {
  const login = logins;
  return () => login === logins;
}

/** Fails when the login has changed before the work is done. */
export function rejectOnSessionChange<Result>(work: Promise<Result>): Promise<Result> {
  const isSameLogin = trackSession();
  const check = () => {
    if (!isSameLogin()) throw new SessionChangedError('The login has changed');
  };
  return work.then(
    (result) => {
      check();
      return result;
    },
    (error) => {
      check();
      throw error;
    },
  );
}

/**
 * Does not even fail then, it never ends: the code that waits for an order would answer a failure
 * with a message, or go on after it, and all of that would be meant for the former user.
 */
export const dropOnSessionChange = <Result>(work: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    rejectOnSessionChange(work).then(resolve, (error) => {
      if (!(error instanceof SessionChangedError)) reject(error);
    });
  });

let renewal: Promise<unknown> | undefined;

/** For work that brings the signed-in user a new login: the old one may be refused before that is here. */
export function trackTokenRefresh<Result>(work: Promise<Result>) {
  const run = work.finally(() => {
    if (renewal === run) renewal = undefined;
  });
  renewal = run;
  return run;
}

/** Acts at once, or when the new login that is on its way has come or failed. */
export function afterTokenRefresh(act: () => void) {
  if (renewal) renewal.then(act, act);
  else act();
}

let awaitedUser: number | undefined;
const waitingPages = new Set<() => void>();

/** Whose login has run out: the pages that they were on wait for them. */
export function setExpiredUser(userId: number | undefined) {
  awaitedUser = userId;
  if (userId) for (const prepare of [...waitingPages]) prepare();
}

/** `prepare` runs when the login has run out, while the page is still drawn for its user. */
export function onSessionExpired(prepare: () => void) {
  waitingPages.add(prepare);
  return () => {
    waitingPages.delete(prepare);
  };
}

export const getExpiredUser = () => awaitedUser;

/** Waits, as a step of an order. */
export const delay = (milliseconds: number) =>
  dropOnSessionChange(new Promise((resolve) => setTimeout(resolve, milliseconds)));

/** Ends with the work or with the login, so that nobody stays busy with what never ends. */
export const settleOnSessionChange = <Result>(work: Promise<Result>) =>
  new Promise<Result | undefined>((resolve, reject) => {
    const end = () => resolve(undefined);
    waiting.add(end);
    work.finally(() => waiting.delete(end)).then(resolve, reject);
  });
