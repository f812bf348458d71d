import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { dayInMilliseconds } from '@/app/core/helpers';
import { createCacheReader } from '@/app/core/queryClient';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';
import {
  CATEGORIES_PLACEHOLDER,
  type CategoryFields,
  type CategoryGroups,
  groupCategoriesByRentAndSale,
} from '@/app/domain';
import { getCategoriesFields } from '../info';
import { createRequiredQuery } from '../requiredQuery';
import { parseCategoryList } from './definitions';

const KEY = defineStorageKey<CategoryFields[] | null>('categoriesFields', parseCategoryList, null);
const storedKey = ['storedCategoriesFields'];

export const categoriesQuery = {
  ...createRequiredQuery('getCategoriesFields', async (showErrors) => {
    const definitions = parseCategoryList(await getCategoriesFields(showErrors));
    if (definitions?.length) setInStorage(KEY, definitions);
    return definitions ?? null;
  }),
  staleTime: dayInMilliseconds,
};

// Returns the categories from the server. If they can't be loaded, returns the stored ones, or the built-in
// ones if none are stored.
function useDefinitions() {
  const { data, isError, isPaused } = useQuery(categoriesQuery);
  const { data: stored } = useQuery({
    queryKey: storedKey,
    queryFn: () => getFromStorage(KEY),
    networkMode: 'always',
    enabled: !data && (isError || isPaused),
  });
  return data ?? stored ?? CATEGORIES_PLACEHOLDER;
}

// Caches the groups, because every row of a list needs them.
const groupsByDefinitions = new WeakMap<CategoryFields[], CategoryGroups>();

function getGroups(definitions: CategoryFields[]) {
  const groups = groupsByDefinitions.get(definitions) ?? groupCategoriesByRentAndSale(definitions);
  groupsByDefinitions.set(definitions, groups);
  return groups;
}

export function useCategories() {
  const definitions = useDefinitions();
  const groups = getGroups(definitions);

  useEffect(() => {
    AnalyticsGlobalVar.normal_categories = groups.categories;
  }, [groups]);

  return groups;
}

const getFetchedDefinitions = createCacheReader<CategoryFields[]>(categoriesQuery.queryKey);
const getStoredDefinitions = createCacheReader<CategoryFields[] | null>(storedKey);

/**
 * Returns the current categories, for use outside React components. Falls back to the stored categories, and
 * then to the built-in ones.
 */
export const getCachedCategories = () =>
  getFetchedDefinitions() ?? getStoredDefinitions() ?? CATEGORIES_PLACEHOLDER;

export const getMapModeFromCategory = (categoryId: number) =>
  getGroups(getCachedCategories()).getMapModeFromCategory(categoryId);

export const getIdsForGroup = (group: number) => getGroups(getCachedCategories()).getIdsForGroup(group);
