import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useAppSelector } from '@/app/core/store';

/**
 * Adds the signed-in user's id to a query key. `removeUserQueries` uses this id to find the user's cached
 * data.
 */
export function useUserQueryKey(queryKey: QueryKey): QueryKey {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  return [...queryKey, userId];
}

/** `useQuery` for data of the signed-in user. Fetches nothing while nobody is signed in. */
export function useSignedInQuery<Data>({ queryKey, enabled = true, ...options }: UseQueryOptions<Data>) {
  const isSignedIn = useAppSelector((state) => Boolean(state.auth.user));
  return useQuery({ ...options, queryKey: useUserQueryKey(queryKey), enabled: isSignedIn && enabled });
}
