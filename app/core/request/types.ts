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
export class UnsentError extends RequestError {}

/** The server answered, but did not do what it was asked for. Whoever gave the order shows it. */
export class RefusedError extends Error {}

/** It answered without a result. */
export class UntoldError extends RefusedError {}

/** Its message is meant for the user. An ended login says so itself. */
export const isForUser = (error: unknown) =>
  error instanceof RequestError ? !error.answer?.AuthError : error instanceof RefusedError;

/** The server was reached and said no: asking again would change nothing. Its own failure is none. */
export const isRefusal = (error: unknown) =>
  error instanceof RequestError
    ? Boolean(error.answer) && error.status < 500
    : !(error instanceof UntoldError);

/** The line broke, or the server did, or it told no result: nobody knows whether an order was carried out. */
export const isUnanswered = (error: unknown) => !isRefusal(error);

/** Whether an order may have been carried out although it failed. */
export const mayBeDone = (error: unknown) => isUnanswered(error) && !(error instanceof UnsentError);
