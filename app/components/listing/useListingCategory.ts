import { useSyncExternalStore } from 'react';
import { knownBookingDefinitions, knownDefinitions } from '@/app/api/categories';
import { isDailyRentCategories } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { CategoryFields } from '@/app/domain';

const onAnswers = (listener: () => void) =>
  queryClient.getQueryCache().subscribe(({ type }) => type === 'updated' && listener());

/**
 * The start keeps the definitions loaded. Rows only look them up: to observe the queries in each
 * of hundreds would take longer than to draw them.
 */
export function useListingCategory(id: number): CategoryFields | undefined {
  return useSyncExternalStore(onAnswers, () => {
    const definitions = isDailyRentCategories(id) ? knownBookingDefinitions() : knownDefinitions();
    return definitions?.find((category) => category.id === id);
  });
}
