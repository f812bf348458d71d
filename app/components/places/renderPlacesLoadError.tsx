import type { UseQueryResult } from '@tanstack/react-query';
import { InlineRequestError } from '../lists';

/** Returns an error message with a retry button if a list of places failed to load. */
export function renderPlacesLoadError({ data, isFetching, isError, isPaused, refetch }: UseQueryResult) {
  if (data || !(isError || isPaused)) return undefined;
  return (
    <InlineRequestError
      request={{ isFetching, isError, isPaused, notLoaded: 'places_not_loaded', retry: refetch }}
    />
  );
}
