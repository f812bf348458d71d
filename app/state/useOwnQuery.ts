import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useAppSelector } from '@/app/core/store';

/** The key of an answer that depends on who is signed in: their id ends it, for `forgetQueriesOf`. */
export function useOwnKey(queryKey: QueryKey): QueryKey {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  return [...queryKey, userId];
}

/** `useQuery` for what is the signed-in user's own. As long as there is none, nothing is asked for. */
export function useOwnQuery<Data>({ queryKey, enabled = true, ...options }: UseQueryOptions<Data>) {
  const isSignedIn = useAppSelector((state) => Boolean(state.auth.user));
  return useQuery({ ...options, queryKey: useOwnKey(queryKey), enabled: isSignedIn && enabled });
}
