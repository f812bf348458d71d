import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { dayInMilliseconds } from '@/app/core/helpers';
import { createCacheReader } from '@/app/core/queryClient';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import {
  CATEGORIES_PLACEHOLDER,
  type CategoryFields,
  type CategoryGroups,
  groupCategories,
} from '@/app/domain';
import { getCategoriesFields } from '../info';
import { requiredQuery } from '../requiredQuery';
import { aCategoryList } from './definitions';

const KEY = storageKey<CategoryFields[] | null>('categoriesFields', aCategoryList, null);
const storedKey = ['storedCategoriesFields'];

export const categoriesQuery = {
  ...requiredQuery('getCategoriesFields', async (showErrors) => {
    const definitions = aCategoryList(await getCategoriesFields(showErrors));
    if (definitions?.length) setInStorage(KEY, definitions);
    return definitions ?? null;
  }),
  staleTime: dayInMilliseconds,
};

// The server's definitions, without them the last ones that it gave, and at a first
// start without network the built-in ones.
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

// Every row of a list asks for the groups; they are worked out once.
const grouped = new WeakMap<CategoryFields[], CategoryGroups>();

function groupsOf(definitions: CategoryFields[]) {
  const groups = grouped.get(definitions) ?? groupCategories(definitions);
  grouped.set(definitions, groups);
  return groups;
}

export function useCategories() {
  const definitions = useDefinitions();
  const groups = groupsOf(definitions);

  useEffect(() => {
    AnalyticsGlobalVar.normal_categories = groups.categories;
  }, [groups]);

  return groups;
}

const fetched = createCacheReader<CategoryFields[]>(categoriesQuery.queryKey);
const stored = createCacheReader<CategoryFields[] | null>(storedKey);

/** What is known of the definitions now, for code that does not watch them. */
export const knownDefinitions = () => fetched() ?? stored() ?? CATEGORIES_PLACEHOLDER;

export const getMapModeFromCategory = (categoryId: number) =>
  groupsOf(knownDefinitions()).getMapModeFromCategory(categoryId);

export const getIdsForGroup = (group: number) => groupsOf(knownDefinitions()).getIdsForGroup(group);
