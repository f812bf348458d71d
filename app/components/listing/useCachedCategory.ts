import { useSyncExternalStore } from 'react';
import { getCachedBookingCategories, getCachedCategories } from '@/app/api/categories';
import { isDailyRentCategories } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { CategoryFields } from '@/app/domain';

const subscribeToQueryCache = (listener: () => void) =>
  queryClient.getQueryCache().subscribe(({ type }) => type === 'updated' && listener());

/**
 * Returns the definition of a category from the query cache, which the app fills at startup. `useQuery` would
 * be too slow here, because a list may call this hook for hundreds of rows.
 */
export function useCachedCategory(categoryId: number): CategoryFields | undefined {
  return useSyncExternalStore(subscribeToQueryCache, () => {
    const definitions = isDailyRentCategories(categoryId)
      ? getCachedBookingCategories()
      : getCachedCategories();
    return definitions?.find((category) => category.id === categoryId);
  });
}
