import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getRealEstateProjects, type ProjectSearchMode } from '@/app/api/projects';
import { useIsScreenInStack } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { refreshBookableProject } from '@/app/state';
import { buildCategoryCondition } from './buildCategoryCondition';
import { useShouldFetch } from './useShouldFetch';

/**
 * Fetches the projects for the map, or for the list of projects if `mode` is `list`. Only homes for sale have
 * projects. The map and the list share `listing.bookableProjects` in the store: it contains the results of
 * the list while the list is open, otherwise those of the map.
 */
export function useFetchProjects(mode?: ProjectSearchMode) {
  const dispatch = useAppDispatch();
  const filter = useAppSelector((state) => state.filter);
  const storedProjects = useAppSelector((state) => state.listing.bookableProjects);
  const isMapSettled = useShouldFetch();
  const isList = mode === 'list';
  const isActiveSource = useIsScreenInStack('BookableProjectsScreen') === isList;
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
    queryFn: async () => getRealEstateProjects(filter, mode, await buildCategoryCondition(category)),
    enabled,
  });
  const { data } = query;

  // The map and the list overwrite each other's projects in the store. So store `data` again whenever the
  // store contains other projects, even if `data` itself hasn't changed.
  useEffect(() => {
    if (!enabled || !isActiveSource || !data || data === storedProjects) return;
    dispatch(refreshBookableProject({ projects: data, total: data.length }));
  }, [enabled, isActiveSource, data, storedProjects, dispatch]);

  return query;
}
