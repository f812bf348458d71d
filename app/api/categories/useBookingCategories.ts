import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { dayInMilliseconds } from '@/app/core/helpers';
import { createCacheReader, queryClient } from '@/app/core/queryClient';
import { allDailyRentCategory, type CategoryFields, sortByOrder } from '@/app/domain';
import { getBookingCategoriesFields } from '../info';
import { createRequiredQuery } from '../requiredQuery';
import { parseCategoryList } from './definitions';

export const bookingCategoriesQuery = {
  ...createRequiredQuery(
    'getBookingCategoriesFields',
    async (showErrors) => parseCategoryList(await getBookingCategoriesFields(showErrors)) ?? null,
  ),
  staleTime: dayInMilliseconds,
};

const getIds = (categories: CategoryFields[]) => categories.map(({ id }) => id);

/**
 * Returns the ids of all daily-rent categories, and loads them first if needed. A search in all daily-rent
 * categories needs these ids.
 */
export const loadBookingCategoryIds = async () =>
  getIds(await queryClient.ensureQueryData(bookingCategoriesQuery));

/** Returns the daily-rent categories. They have no built-in defaults: the server must provide them. */
export function useBookingCategories() {
  const { data } = useQuery(bookingCategoriesQuery);

  const result = useMemo(
    () => ({
      bookingCategories: sortByOrder([allDailyRentCategory, ...(data ?? [])]),
      bookingCategoriesWithoutAll: data,
      bookingCategoriesIds: getIds(data ?? []),
    }),
    [data],
  );

  useEffect(() => {
    AnalyticsGlobalVar.booking_categories = result.bookingCategories;
  }, [result]);

  return result;
}

export const getCachedBookingCategories = createCacheReader<CategoryFields[]>(
  bookingCategoriesQuery.queryKey,
);
