import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getRealEstateProjects, type ProjectSearchMode } from '@/app/api/projects';
import { useIsOpen } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { refreshBookableProject } from '@/app/state';
import { categoryCondition } from './categoryCondition';
import { useShouldFetch } from './useShouldFetch';

/**
 * Developers sell their projects, so these are looked for among homes for sale alone. Map and list
 * share one place in the store: while the list is open it is the list's, afterwards the map's
 * again.
 */
export function useFetchProjects(mode?: ProjectSearchMode) {
  const dispatch = useAppDispatch();
  const filter = useAppSelector((state) => state.filter);
  const held = useAppSelector((state) => state.listing.bookableProjects);
  const isMapSettled = useShouldFetch();
  const isList = mode === 'list';
  const isItsTurn = useIsOpen('BookableProjectsScreen') === isList;
  const { polygon, city, filters, category, bookableProjectsFilter, mapMode } = filter;
  const { keyword, listingDays, listingTypes } = filter;
  const isForSale = mapMode === 'for_sale' || mapMode === 'projects';
  const enabled = isForSale && (isList || isMapSettled);

  const query = useQuery({
    queryKey: [
      'fetchProjects',
      isList ? null : polygon,
      city.city_id,
      filters,
      category,
      bookableProjectsFilter,
      keyword,
      listingDays,
      listingTypes,
      mode,
    ],
    queryFn: async () => getRealEstateProjects(filter, mode, await categoryCondition(category)),
    enabled,
  });
  const { data } = query;

  // An earlier search may be back with the answer that it had: what counts is what the store holds.
  useEffect(() => {
    if (!enabled || !isItsTurn || !data || data === held) return;
    dispatch(refreshBookableProject({ projects: data, total: data.length }));
  }, [enabled, isItsTurn, data, held, dispatch]);

  return query;
}
