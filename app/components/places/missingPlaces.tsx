import type { UseQueryResult } from '@tanstack/react-query';
import { FailedRequest } from '../lists';

/** Says that a list of places did not load, and asks for it again. */
export function missingPlaces({ data, isFetching, isError, isPaused, refetch }: UseQueryResult) {
  if (data || !(isError || isPaused)) return undefined;
  return (
    <FailedRequest
      request={{ isFetching, isError, isPaused, notLoaded: 'places_not_loaded', retry: refetch }}
    />
  );
}
