import {
  focusManager,
  hashKey,
  MutationCache,
  onlineManager,
  QueryCache,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import { AppState } from 'react-native';
import { isKnownOffline, onConnectionChange } from '@/platform/network';
import { captureException } from './crashReporting';
import { noop } from './helpers';
import { MutationFailedError, RequestError } from './request/types';
import { getExpiredUserId, SessionChangedError } from './session';

// Pauses queries while the device is offline, and refetches them when the connection returns.
onlineManager.setEventListener((setOnline) => {
  // Sets the initial state, because no event is sent if the app starts offline.
  setOnline(!isKnownOffline());
  return onConnectionChange(setOnline);
});

// Makes `refetchOnWindowFocus` work in React Native, for the few queries that use it.
focusManager.setEventListener((setFocused) => {
  const listener = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => listener.remove();
});

/**
 * Reports unexpected errors to crash reporting. Failed requests are left out because the user has already
 * seen the error. Denied permissions are left out too: they are thrown as text, not as an `Error`.
 */
function reportUnexpectedError(error: unknown) {
  const isExpected = [RequestError, MutationFailedError, SessionChangedError].some(
    (errorClass) => error instanceof errorClass,
  );
  if (error instanceof Error && !isExpected) captureException(error);
}

/**
 * Creates the query client. Doesn't refetch on focus, because that could overwrite text that the user is
 * typing. Doesn't retry, because the user has already seen the error. Mutations fail immediately without a
 * connection, because sending them later would surprise the user.
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: reportUnexpectedError }),
  mutationCache: new MutationCache({ onError: reportUnexpectedError }),
  defaultOptions: {
    queries: { refetchOnWindowFocus: false, retry: false },
    mutations: { retry: false, networkMode: 'always' },
  },
});

/**
 * Refetches all queries, after a change that can affect any screen. Queries with `meta.isFetchedOnce` keep
 * their data, for example the URL of a partner's form that the user is filling in.
 */
export const invalidateAllQueries = () =>
  queryClient.invalidateQueries({ predicate: ({ meta }) => !meta?.isFetchedOnce });

/**
 * Returns a function that reads a query's cached data. The query key is hashed only once, which makes the
 * function fast enough for every row of a long list.
 */
export function createCacheReader<Data>(queryKey: QueryKey) {
  const hash = hashKey(queryKey);
  return () => queryClient.getQueryCache().get<Data>(hash)?.state.data;
}

function containsUserId(queryKeyPart: unknown, userId: number): boolean {
  if (queryKeyPart === userId) return true;
  return (
    typeof queryKeyPart === 'object' &&
    queryKeyPart !== null &&
    Object.values(queryKeyPart).some((value) => containsUserId(value, userId))
  );
}

/**
 * Refetches the failed queries of all mounted screens. Those of a user whose session has expired wait for
 * `resumeUserQueries`, because guests can't load them.
 */
export function refetchFailedQueries() {
  const expiredUserId = getExpiredUserId();
  return queryClient.refetchQueries({
    type: 'active',
    predicate: ({ queryKey, state }) =>
      state.status === 'error' && !(expiredUserId && containsUserId(queryKey, expiredUserId)),
  });
}

/**
 * Removes the cached data of a user: all queries with the user's id in their key. This may include a query
 * that contains the same number by chance. Such a query is simply fetched again.
 */
export function removeUserQueries(userId: number) {
  queryClient.removeQueries({
    predicate: ({ queryKey }: { queryKey: QueryKey }) => containsUserId(queryKey, userId),
  });
}

/**
 * Loads what the user's screens still lack when the user signs in again after their session has expired.
 * Running queries start again, because those that send a mutation would load forever: mutations never settle
 * after the session has changed.
 */
export function resumeUserQueries(userId: number) {
  const unfinished = queryClient.getQueryCache().findAll({
    predicate: ({ queryKey, state }) =>
      state.status === 'error' || (state.fetchStatus === 'fetching' && containsUserId(queryKey, userId)),
  });
  for (const query of unfinished) {
    // Says whether a list was loading its next page. The list doesn't ask for that page a second time.
    const meta = query.state.fetchMeta ?? undefined;
    query.cancel({ revert: true });
    if (query.isActive()) query.fetch(undefined, { meta }).catch(noop);
  }
}
