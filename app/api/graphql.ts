import { appConfig } from '@/app/core/config';
import { apiRequest, MissingResultError, MutationFailedError } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import { strings } from '@/app/texts';
import type { Document, ResponseData, Variables } from '@/contract/document';
import type { Operations } from '@/contract/generated';

const endpoints = {
  /** For requests that work without a signed-in user. */
  open: () => appConfig.openUri,
  /** For requests that need a signed-in user. Sends `options.token` if given, otherwise the current token. */
  auth: appConfig.getUri,
  /** The server with the directory of service providers. */
  services: () => appConfig.servicesUri,
};

interface Options {
  headers?: Record<string, string>;
  token?: string;
  /** Whether to show errors as a toast. False if the caller shows them. */
  showErrors?: boolean;
}

/** Request options that keep a request out of the server's logs. Required for passwords and card data. */
export const withoutServerLog: Options = { headers: { logging: 'skip' } };

/** The result type of an API function, without null. */
export type ApiResult<Operation extends (...args: never[]) => Promise<unknown>> = NonNullable<
  Awaited<ReturnType<Operation>>
>;

type QueryArguments<Name extends keyof Operations> =
  Record<string, never> extends Variables<Name>
    ? [variables?: Variables<Name>, options?: Options]
    : [variables: Variables<Name>, options?: Options];

/**
 * Sends a GraphQL query. Returns the part of the response that `pick` reads, or null if the response lacks
 * that part.
 */
export async function runQuery<Name extends keyof Operations, Result>(
  endpoint: keyof typeof endpoints,
  query: Document<Name>,
  pick: (data: ResponseData<Name>) => Result,
  ...[variables, { headers = {}, token, showErrors } = {}]: QueryArguments<Name>
): Promise<NonNullable<Result> | null> {
  const data = await apiRequest<ResponseData<Name>>(
    { url: endpoints[endpoint](token), headers, body: { query, variables } },
    showErrors,
  );
  return rescue(() => pick(data)) ?? null;
}

/**
 * Sends a GraphQL mutation. Throws if the result that `pick` returns is `false` or missing. If the server may
 * leave out the result after a success, let `pick` return `result !== false`.
 */
export async function runMutation<Name extends keyof Operations, Result>(
  ...queryArguments: Parameters<typeof runQuery<Name, Result>>
) {
  const data = await runQuery(...queryArguments);
  if (data === null) throw new MissingResultError(strings('error_something_wrong'));
  if (!data) throw new MutationFailedError(strings('error_something_wrong'));
  return data as Exclude<typeof data, false | null>;
}

/**
 * Returns the token header if a user is signed in. Pass this header to `runQuery('open', …)`: that endpoint
 * also serves guests, but returns more data to signed-in users.
 */
export function getAuthHeaderIfSignedIn(): Record<string, string> {
  const token = appConfig.tokens.auth.current;
  return token ? { token } : {};
}
