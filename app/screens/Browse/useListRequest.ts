import type { ListRequest } from '@/app/components/lists';
import { useSearchState } from '@/app/screens/Search';

/** How the search behind the list stands. */
export function useListRequest(): ListRequest {
  const { isFetching, isError, isPaused, searchAgain } = useSearchState();
  const retry = () => {
    if (!isFetching) searchAgain();
  };
  return { isFetching, isError, isPaused, notLoaded: 'listings_not_loaded', retry };
}
