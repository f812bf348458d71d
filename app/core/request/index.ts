import { showAlert } from '@/platform/alert';
import { toast } from '@/ui-kit';
import { appConfig } from '../config';
import {
  createSameSessionCheck,
  getExpiredUserId,
  neverSettleAfterSessionChange,
  rejectIfSessionChanged,
  runAfterPendingTokenRefresh,
  SessionChangedError,
} from '../session';
import { logRequestError } from './log';
import { sendRequest } from './sendRequest';
import { type Request, RequestError, type RequestOptions } from './types';

export { defaultHeaders, throwNetworkError } from './sendRequest';
export {
  hasUserMessage,
  isFinalFailure,
  isOutcomeUnknown,
  MissingResultError,
  MutationFailedError,
  mayHaveSucceeded,
  RequestError,
} from './types';

let handleAuthFailure: (sentToken: string, isUserWaiting: boolean) => void = () => undefined;

/**
 * Sets the handler for requests that fail with an auth error. `sentToken` is the token of the failed request.
 * The handler must end the session only if `sentToken` is still the current token: the user may have signed
 * in again since the request. `isUserWaiting` is true if a mutation has failed and the user still expects its
 * result.
 */
export function setAuthFailureHandler(handler: typeof handleAuthFailure) {
  handleAuthFailure = handler;
}

/**
 * Ends the session, unless the user has a new token by now. `apiRequest` calls this itself if it shows errors.
 */
export const reportRejectedToken = (token: string, isUserWaiting = () => false) =>
  runAfterPendingTokenRefresh(() => handleAuthFailure(token, isUserWaiting()));

// Returns the token in the request's URL. Guests send "token=null", which counts as no token.
const findTokenInUrl = ({ url }: Request) => url.match(/[?&]token=(?!null\b)([^&]+)/)?.[1];
const getRequestToken = (request: Request) =>
  request.headers.token ?? findTokenInUrl(request) ?? appConfig.tokens.auth.current;

// Returns whether the request is a mutation: any POST request except a GraphQL query.
const isMutation = ({ method, body }: Request) =>
  method === 'post' && !/^\s*(query\b|\{)/.test(String((body as { query?: string } | undefined)?.query));

// Returns a function that handles a change of user during the request. Mutations then never settle, so that
// the caller doesn't continue for the wrong user. Queries with a token in the URL are rejected. All other
// queries also work for guests, so their response is kept.
function getSessionGuard(request: Request) {
  if (isMutation(request)) return neverSettleAfterSessionChange;
  return findTokenInUrl(request) ? rejectIfSessionChanged : <Data>(response: Promise<Data>) => response;
}

/** Shows an error toast. Pressing the toast shows the full message. */
export const showErrorToast = (message: string) =>
  toast({ type: 'error', body: message, onPress: () => showAlert('Error', message) });

export const isAuthError = (error: unknown) =>
  error instanceof RequestError && Boolean(error.responseBody?.AuthError);

// Returns whether to show the error as a toast. Two kinds of errors are not shown:
// - auth errors of signed-in users, because `handleAuthFailure` reports them
// - errors of queries that were sent without a token ("token=null") because the session has expired. The user
//   already knows that they are signed out.
const shouldShowError = (error: unknown, request: Request, token: string | null) =>
  token
    ? !isAuthError(error)
    : !getExpiredUserId() || isMutation(request) || !request.url.endsWith('token=null');

/**
 * Sends a request and returns the `data` of the response, or the whole response if it has no `data`. Errors
 * are shown as a toast, unless `showErrors` is false, and thrown.
 *
 * If the user signs out, or another user signs in, before the response arrives, mutations never settle.
 * Queries with a token in the URL throw a `SessionChangedError`. All other queries continue as usual.
 */
export function apiRequest<Data = unknown>(options: RequestOptions, showErrors = true): Promise<Data> {
  const request = { headers: {}, method: 'post', ...options };
  const token = getRequestToken(request);
  const guardSession = getSessionGuard(request);
  const isSameSession = createSameSessionCheck();
  const response = sendRequest(request).catch((error) => {
    // Handle the auth error here, before `guardSession` checks the session. Handling the error may end the
    // session. `guardSession` then notices the change and doesn't pass the outdated error on to the caller.
    if (token && showErrors && isAuthError(error)) {
      // Returns whether to tell the user that their mutation failed. Users who have signed out no longer
      // expect a result. Users whose session has expired still do.
      const isUserWaiting = () => isMutation(request) && (isSameSession() || Boolean(getExpiredUserId()));
      reportRejectedToken(token, isUserWaiting);
    }
    throw error;
  });
  return guardSession(response).catch((error) => {
    if (!(error instanceof SessionChangedError)) {
      if (showErrors && shouldShowError(error, request, token)) showErrorToast(error.message);
      logRequestError(error, request, token);
    }
    throw error;
  }) as Promise<Data>;
}
