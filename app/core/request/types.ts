export interface RequestOptions {
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
  method?: string;
}
export type Request = RequestOptions & Required<Pick<RequestOptions, 'headers' | 'method'>>;

export interface ResponseBody {
  data?: unknown;
  errors?: { message?: string }[];
  AuthError?: unknown;
}

/**
 * The server responded with an error, or didn't respond. `status` is 0 unless there was an HTTP error status.
 */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly responseBody?: ResponseBody,
    readonly status = 0,
  ) {
    super(message);
  }
}

/** The device was offline, so the request was never sent. */
export class OfflineError extends RequestError {}

/**
 * A mutation was not carried out although no request failed: the server declined the mutation, or the app
 * didn't send it. The caller must show the message.
 */
export class MutationFailedError extends Error {}

/**
 * The response to a mutation contained no result, but the server may have carried out the mutation. All other
 * `MutationFailedError`s mean that the mutation was not carried out.
 */
export class MissingResultError extends MutationFailedError {}

/**
 * Returns whether the error's message can be shown to the user. Leaves out auth errors, which the app reports
 * in its own words.
 */
export const hasUserMessage = (error: unknown) =>
  error instanceof RequestError ? !error.responseBody?.AuthError : error instanceof MutationFailedError;

const TOO_MANY_REQUESTS = 429;
// Some proxies send this status when the server responds slowly. So the server may have received the request.
const TIMED_OUT = 408;

// Returns whether the data contains any result. A response can contain both results and errors, if only some
// fields failed. `false` isn't a result: it means that the server declined.
const containsResult = (data: unknown): boolean =>
  typeof data === 'object' && data !== null ? Object.values(data).some(containsResult) : Boolean(data);

function isRejectedByServer({ responseBody, status }: RequestError) {
  const isRejectionStatus = status < 500 && status !== TOO_MANY_REQUESTS && status !== TIMED_OUT;
  return Boolean(responseBody) && isRejectionStatus && !containsResult(responseBody?.data);
}

/**
 * Returns whether a retry would fail too, because the server declined the request or the app itself threw the
 * error. Returns false after a lost connection, a timeout, or a server failure, and if the response had no
 * result.
 */
export const isFinalFailure = (error: unknown) =>
  error instanceof RequestError ? isRejectedByServer(error) : !(error instanceof MissingResultError);

/**
 * Returns whether a failed mutation may have been carried out: the connection or the server failed, or the
 * response had no result.
 */
export const isOutcomeUnknown = (error: unknown) => !isFinalFailure(error);

// Returns whether a proxy in front of the server rejected the request: a 4xx status without any result.
const isRejectedBeforeServer = (error: unknown) =>
  error instanceof RequestError &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== TIMED_OUT &&
  !containsResult(error.responseBody?.data);

/**
 * Returns whether a failed mutation may have been carried out. More precise than `isOutcomeUnknown`: excludes
 * requests that never reached the server.
 */
export const mayHaveSucceeded = (error: unknown) =>
  isOutcomeUnknown(error) && !(error instanceof OfflineError) && !isRejectedBeforeServer(error);
