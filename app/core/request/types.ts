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

/** The server answered with an error status, or not at all. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly answer?: Answer,
  ) {
    super(message);
  }
}

/** The server was reached and said no: asking again would change nothing. */
export const isRefusal = (error: unknown) => !(error instanceof RequestError) || Boolean(error.answer);
