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
import { RefusedError, RequestError } from './request/types';
import { SessionChangedError } from './session';

// What waits for the connection, or failed without it, is asked again on its return.
onlineManager.setEventListener((setOnline) => {
  // A start without a connection is no change that anybody reports.
  setOnline(!isKnownOffline());
  return onConnectionChange(setOnline);
});

// For the few queries that ask again when the user comes back to the app.
focusManager.setEventListener((setFocused) => {
  const listener = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => listener.remove();
});

/**
 * What a request fails with is told there, and a refused permission is no error. All else is a fault
 * of the code or the device, and nobody would hear of it.
 */
function reportFault(error: unknown) {
  const isTold = [RequestError, RefusedError, SessionChangedError].some((kind) => error instanceof kind);
  if (error instanceof Error && !isTold) captureException(error);
}

/**
 * No refetch on focus: it would overwrite what is being typed. No silent retry: every failure has
 * already been shown to the user. An order given without a connection fails at once: sent later
 * by itself, it would surprise its user.
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: reportFault }),
  mutationCache: new MutationCache({ onError: reportFault }),
  defaultOptions: {
    queries: { refetchOnWindowFocus: false, retry: false },
    mutations: { retry: false, networkMode: 'always' },
  },
});

/**
 * For what may have changed on any page. What says `isAskedOnce` in its `meta` stays: a partner's
 * page that is being filled in, or a search that goes by the page on which it began.
 */
export const invalidateAll = () =>
  queryClient.invalidateQueries({ predicate: ({ meta }) => !meta?.isAskedOnce });

/** Reads what a query holds, as often as a long list does. */
export function createCacheReader<Data>(queryKey: QueryKey) {
  const hash = hashKey(queryKey);
  return () => queryClient.getQueryCache().get<Data>(hash)?.state.data;
}

/** For a press on "Try again": whatever has failed in sight was needed too. */
export const refetchFailed = () =>
  queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

function names(part: unknown, userId: number): boolean {
  if (part === userId) return true;
  return (
    typeof part === 'object' && part !== null && Object.values(part).some((inner) => names(inner, userId))
  );
}

/**
 * Whatever was fetched for a user carries their id in its key. A number that only happens to be
 * equal costs one more request, nothing else.
 */
export function removeUserQueries(userId: number) {
  queryClient.removeQueries({ predicate: ({ queryKey }: { queryKey: QueryKey }) => names(queryKey, userId) });
}
