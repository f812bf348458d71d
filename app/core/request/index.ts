import { showAlert } from '@/platform/alert';
import { toast } from '@/ui-kit';
import { appConfig } from '../config';
import {
  afterTokenRefresh,
  dropOnSessionChange,
  getExpiredUser,
  rejectOnSessionChange,
  SessionChangedError,
  trackSession,
} from '../session';
import { logFailure } from './log';
import { sendRequest } from './sendRequest';
import { type Request, RequestError, type RequestOptions } from './types';

export { defaultHeaders, throwNetworkError } from './sendRequest';
export {
  hasUserMessage,
  isOutcomeUnknown,
  isRejection,
  MissingResultError,
  mayHaveSucceeded,
  RefusedError,
  RequestError,
} from './types';

let authFailed: (sentToken: string, wasOrder: boolean) => void = () => undefined;

/**
 * The handler gets the login that the refused request was sent with, which need not be the
 * current one any more, and whether that was to change something.
 */
export function setAuthFailureHandler(handler: typeof authFailed) {
  authFailed = handler;
}

// The login that a request goes out with: in its address, in a header, or simply in force.
const loginIn = ({ url }: Request) => url.match(/[?&]token=(?!null\b)([^&]+)/)?.[1];
const loginOf = (request: Request) =>
  request.headers.token ?? loginIn(request) ?? appConfig.tokens.auth.current;

// Whatever is posted changes something, but for the documents that only ask.
const isOrder = ({ method, body }: Request) =>
  method === 'post' && !/^\s*(query\b|\{)/.test(String((body as { query?: string } | undefined)?.query));

// An answer to a request without a login is public: it counts after a sign-in or sign-out too.
function keeperOf(request: Request) {
  if (isOrder(request)) return dropOnSessionChange;
  return loginIn(request) ? rejectOnSessionChange : <Data>(answer: Promise<Data>) => answer;
}

/** One line of it, and the whole text at a press. */
export const showFailure = (message: string) =>
  toast({ type: 'error', body: message, onPress: () => showAlert('Error', message) });

const isRefusedLogin = (error: unknown) => error instanceof RequestError && Boolean(error.answer?.AuthError);

// A guest has no login to lose and is told why, as of any other failure. But what the pages miss
// that wait for their user is no news.
const isTold = (error: unknown, request: Request, token: string | null) =>
  token
    ? !isRefusedLogin(error)
    : !getExpiredUser() || isOrder(request) || !request.url.endsWith('token=null');

/**
 * The one way to the servers. An answer's `data` is returned, or the whole answer of a service
 * that has none. Every failure is shown, unless the caller does that, and thrown.
 *
 * What a former user ordered or asked for is over: its answer reaches nobody.
 */
export function apiRequest<Data = unknown>(options: RequestOptions, showErrors = true): Promise<Data> {
  const request = { headers: {}, method: 'post', ...options };
  const token = loginOf(request);
  const keep = keeperOf(request);
  const isSameLogin = trackSession();
  const answer = sendRequest(request).catch((error) => {
    // Before anybody asks whose answer it is: the login may be over with it.
    if (token && showErrors && isRefusedLogin(error)) {
      // Whoever has signed out waits for no order, and the next user has sent none.
      const isMissed = () => isOrder(request) && (isSameLogin() || Boolean(getExpiredUser()));
      afterTokenRefresh(() => authFailed(token, isMissed()));
    }
    throw error;
  });
  return keep(answer).catch((error) => {
    if (!(error instanceof SessionChangedError)) {
      if (showErrors && isTold(error, request, token)) showFailure(error.message);
      logFailure(error, request, token);
    }
    throw error;
  }) as Promise<Data>;
}
