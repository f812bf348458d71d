import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { dayInMilliseconds } from '@/app/core/helpers';
import { readerOf } from '@/app/core/queryClient';
import { allDailyRent, type CategoryFields, sortByOrder } from '@/app/domain';
import { getBookingCategoriesFields } from '../info';

const queryKey = ['getBookingCategoriesFields'];

/** The categories of daily rent: the server alone knows them. */
export function useBookingCategories() {
  const { data } = useQuery({
    queryKey,
    queryFn: getBookingCategoriesFields,
    staleTime: dayInMilliseconds,
    gcTime: dayInMilliseconds,
    retryOnMount: false,
  });

  const result = useMemo(
    () => ({
      bookingCategories: sortByOrder([allDailyRent, ...(data ?? [])]),
      bookingCategoriesWithoutAll: data ?? undefined,
      bookingCategoriesIds: (data ?? []).map(({ id }) => id),
    }),
    [data],
  );

  useEffect(() => {
    AnalyticsGlobalVar.booking_categories = result.bookingCategories;
  }, [result]);

  return result;
}

export const knownBookingDefinitions = readerOf<CategoryFields[]>(queryKey);
