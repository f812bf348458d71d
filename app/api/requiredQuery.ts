import { queryOptions } from '@tanstack/react-query';
import { dayInMilliseconds, isEmpty } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';

/**
 * Creates the options of a query for data that the whole app needs. `refetchFailedRequiredQueries` retries
 * the query after a failure. Only the first failure is shown as a toast: screens that can't work without the
 * data show their own error.
 */
export function createRequiredQuery<Data>(name: string, load: (showErrors: boolean) => Promise<Data | null>) {
  const queryKey = [name];
  return queryOptions({
    queryKey,
    queryFn: async () => {
      const data = await load(!queryClient.getQueryState(queryKey)?.errorUpdateCount);
      if (data === null || isEmpty(data)) throw new Error(`The response contains no ${name}`);
      return data;
    },
    gcTime: dayInMilliseconds,
    retryOnMount: false,
    meta: { isRequired: true },
  });
}

/**
 * Refetches the failed queries that were created with `createRequiredQuery`. Called whenever the user opens a
 * screen or searches, because the data may be needed then.
 */
export const refetchFailedRequiredQueries = () =>
  queryClient.refetchQueries({
    predicate: ({ meta, state }) => Boolean(meta?.isRequired) && state.status === 'error',
  });
