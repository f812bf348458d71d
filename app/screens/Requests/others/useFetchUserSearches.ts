import { useEffect } from 'react';
import { findSearches } from '@/app/api/requests';
import { usePagedList } from '@/app/components/lists';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { setUserSearches } from '@/app/state';

const PAGE = 10;

/**
 * Keeps the stored requests at what the screen asks for: the map all that lie in its region, the
 * list one page after the other.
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
      findSearches(mode === 'map' ? { polygon: polygon ?? [], filter } : { limit: PAGE, offset, filter }),
    listKey: 'searches',
    idKey: 'user_search_id',
    nextCursor: (_, { pages }) => PAGE * pages,
    isEndless: true,
  });
  const { pages, rows } = list;

  // Requests of an earlier region or mode may still stand in for the awaited ones: then there are no pages.
  useEffect(() => {
    if (pages) dispatch(setUserSearches({ userSearches: rows }));
  }, [pages, rows, dispatch]);

  return list;
}
