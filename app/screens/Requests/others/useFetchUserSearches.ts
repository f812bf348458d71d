import { useEffect } from 'react';
import { findSearches } from '@/app/api/requests';
import { usePagedList } from '@/app/components/lists';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { setUserSearches } from '@/app/state';

const PAGE_SIZE = 10;

/**
 * Fetches the property requests of other users into the store. For the map, fetches all requests in the
 * visible region at once. For the list, fetches one page at a time.
 */
export function useFetchUserSearches() {
  const dispatch = useAppDispatch();
  const category = useAppSelector((state) => state.filter.category);
  const mode = useAppSelector((state) => state.filter.userSearchesMode);
  const polygon = useAppSelector((state) => state.filter.polygon);
  const filter = category > 0 ? { category } : undefined;

  const list = usePagedList({
    queryKey: ['fetchUserSearches', polygon, filter, mode],
    notLoaded: 'requests_not_loaded',
    fetchPage: (offset: number = 0) =>
      findSearches(
        mode === 'map' ? { polygon: polygon ?? [], filter } : { limit: PAGE_SIZE, offset, filter },
      ),
    listKey: 'searches',
    idKey: 'user_search_id',
    nextCursor: (_, { pages }) => PAGE_SIZE * pages,
    isEndless: true,
  });
  const { pages, rows } = list;

  // Store the rows only after the first page has loaded. Until then, `pages` is 0, and `rows` may still
  // contain the property requests of the previous region or mode.
  useEffect(() => {
    if (pages) dispatch(setUserSearches({ userSearches: rows }));
  }, [pages, rows, dispatch]);

  return list;
}
