export interface RequestOptions {
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
  method?: string;
}
export type Request = RequestOptions & Required<Pick<RequestOptions, 'headers' | 'method'>>;

export interface Answer {
  data?: unknown;
  errors?: { message?: string }[];
  AuthError?: unknown;
}

/** The server answered with an error, or not at all. Only an error status is told. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly answer?: Answer,
    readonly status = 0,
  ) {
    super(message);
  }
}

/** The device had no connection: nothing has left it. */
export class OfflineError extends RequestError {}

/**
 * No request has failed, but what was ordered is not done: the server said no, or the client did before
 * it asked. Whoever gave the order shows the message.
 */
export class RefusedError extends Error {}

/** The server answered without a result: it may be done all the same. */
export class MissingResultError extends RefusedError {}

/** Its message is meant for the user. An ended login says so itself. */
export const hasUserMessage = (error: unknown) =>
  error instanceof RequestError ? !error.answer?.AuthError : error instanceof RefusedError;

const TOO_MANY_REQUESTS = 429;
// Some proxies say so of an order that they have passed on, when its answer takes too long.
const TIMED_OUT = 408;

// One field of several failed: the rest was carried out. `false` is a no of its own.
const holdsResult = (data: unknown): boolean =>
  typeof data === 'object' && data !== null ? Object.values(data).some(holdsResult) : Boolean(data);

function isRefusedByServer({ answer, status }: RequestError) {
  const isServersNo = status < 500 && status !== TOO_MANY_REQUESTS && status !== TIMED_OUT;
  return Boolean(answer) && isServersNo && !holdsResult(answer?.data);
}

/** The server was reached and said no: asking again would change nothing. Its own failure is none. */
export const isRejection = (error: unknown) =>
  error instanceof RequestError ? isRefusedByServer(error) : !(error instanceof MissingResultError);

/** The line broke, or the server did, or it told no result: nobody knows whether an order was carried out. */
export const isOutcomeUnknown = (error: unknown) => !isRejection(error);

// What stands before the server says so with a page of its own.
const isTurnedAway = (error: unknown) =>
  error instanceof RequestError &&
  error.status >= 400 &&
  error.status < 500 &&
  error.status !== TIMED_OUT &&
  !holdsResult(error.answer?.data);

/** Whether an order may have been carried out although it failed. */
export const mayHaveSucceeded = (error: unknown) =>
  isOutcomeUnknown(error) && !(error instanceof OfflineError) && !isTurnedAway(error);
