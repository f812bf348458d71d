import type { RequestState } from '@/app/components/lists';
import { useListingSearchStatus } from '@/app/screens/Search';

/** Returns the state of the current search request, for the results list. */
export function useSearchRequestState(): RequestState {
  const { isFetching, isError, isPaused, searchAgain } = useListingSearchStatus();
  const retry = () => {
    if (!isFetching) searchAgain();
  };
  return { isFetching, isError, isPaused, notLoaded: 'listings_not_loaded', retry };
}
