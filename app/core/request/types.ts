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
