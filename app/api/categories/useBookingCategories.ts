import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { dayInMilliseconds } from '@/app/core/helpers';
import { createCacheReader, queryClient } from '@/app/core/queryClient';
import { allDailyRent, type CategoryFields, sortByOrder } from '@/app/domain';
import { getBookingCategoriesFields } from '../info';
import { requiredQuery } from '../requiredQuery';
import { aCategoryList } from './definitions';

export const bookingCategoriesQuery = {
  ...requiredQuery(
    'getBookingCategoriesFields',
    async (showErrors) => aCategoryList(await getBookingCategoriesFields(showErrors)) ?? null,
  ),
  staleTime: dayInMilliseconds,
};

const idsOf = (categories: CategoryFields[]) => categories.map(({ id }) => id);

/** For a search in daily rent, which knows no group without them. */
export const loadBookingCategoriesIds = async () =>
  idsOf(await queryClient.ensureQueryData(bookingCategoriesQuery));

/** The categories of daily rent: the server alone knows them. */
export function useBookingCategories() {
  const { data } = useQuery(bookingCategoriesQuery);

  const result = useMemo(
    () => ({
      bookingCategories: sortByOrder([allDailyRent, ...(data ?? [])]),
      bookingCategoriesWithoutAll: data,
      bookingCategoriesIds: idsOf(data ?? []),
    }),
    [data],
  );

  useEffect(() => {
    AnalyticsGlobalVar.booking_categories = result.bookingCategories;
  }, [result]);

  return result;
}

export const knownBookingDefinitions = createCacheReader<CategoryFields[]>(bookingCategoriesQuery.queryKey);
