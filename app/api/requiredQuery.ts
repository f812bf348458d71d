import { queryOptions } from '@tanstack/react-query';
import { dayInMilliseconds, isEmpty } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';

/**
 * For what the whole app relies on. It is loaded at the start; where that failed, or brought
 * nothing, `askForMissing` asks again. The first failure alone is shown: whoever cannot go on
 * without says so in its place, and offers another try.
 */
export function requiredQuery<Data>(name: string, load: (showErrors: boolean) => Promise<Data | null>) {
  const queryKey = [name];
  return queryOptions({
    queryKey,
    queryFn: async () => {
      const data = await load(!queryClient.getQueryState(queryKey)?.errorUpdateCount);
      if (data === null || isEmpty(data)) throw new Error(`The answer lacks ${name}`);
      return data;
    },
    gcTime: dayInMilliseconds,
    retryOnMount: false,
    meta: { isNeeded: true },
  });
}

/** For each next step of the user's: it may need what did not load. */
export const refetchRequired = () =>
  queryClient.refetchQueries({
    predicate: ({ meta, state }) => Boolean(meta?.isNeeded) && state.status === 'error',
  });
