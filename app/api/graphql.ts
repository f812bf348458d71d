import { appConfig } from '@/app/core/config';
import { apiRequest, MissingResultError, RefusedError } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import { strings } from '@/app/texts';
import type { Answer, Document, Variables } from '@/contract/document';
import type { Operations } from '@/contract/generated';

const endpoints = {
  /** Needs no login. */
  open: () => appConfig.openUri,
  /** Sends the current login, or the one of the options. */
  auth: appConfig.getUri,
  /** The directory of service providers. */
  services: () => appConfig.servicesUri,
};

interface Options {
  headers?: Record<string, string>;
  token?: string;
  /** False when the caller shows a failure itself. */
  showErrors?: boolean;
}

/** For requests with a password or a card: the server leaves them out of its logs. */
export const withoutServerLog: Options = { headers: { logging: 'skip' } };

/** What an operation finds. */
export type Found<Operation extends (...args: never[]) => Promise<unknown>> = NonNullable<
  Awaited<ReturnType<Operation>>
>;

type Rest<Name extends keyof Operations> =
  Record<string, never> extends Variables<Name>
    ? [variables?: Variables<Name>, options?: Options]
    : [variables: Variables<Name>, options?: Options];

/**
 * Posts a document and gives the part of the answer that `pick` reads, or null when the answer
 * lacks any part of the way to it.
 */
export async function runQuery<Name extends keyof Operations, Result>(
  endpoint: keyof typeof endpoints,
  query: Document<Name>,
  pick: (answer: Answer<Name>) => Result,
  ...[variables, { headers = {}, token, showErrors } = {}]: Rest<Name>
): Promise<NonNullable<Result> | null> {
  const answer = await apiRequest<Answer<Name>>(
    { url: endpoints[endpoint](token), headers, body: { query, variables } },
    showErrors,
  );
  return rescue(() => pick(answer)) ?? null;
}

/**
 * Orders a change, which is done only where the server says so: an empty answer is a failure, too,
 * after which it may have been carried out. Where `false` alone is one, `pick` says that.
 */
export async function runMutation<Name extends keyof Operations, Result>(
  ...request: Parameters<typeof runQuery<Name, Result>>
) {
  const answer = await runQuery(...request);
  if (answer === null) throw new MissingResultError(strings('error_something_wrong'));
  if (!answer) throw new RefusedError(strings('error_something_wrong'));
  return answer as Exclude<typeof answer, false | null>;
}

/** For the open endpoint: it tells a signed-in user more, but serves a guest too. */
export function optionalAuthHeader(): Record<string, string> {
  const token = appConfig.tokens.auth.current;
  return token ? { token } : {};
}
