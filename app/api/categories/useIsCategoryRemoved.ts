import { useQuery } from '@tanstack/react-query';
import { isDailyRentCategories } from '@/app/core/helpers';
import { bookingCategoriesQuery } from './useBookingCategories';
import { categoriesQuery } from './useCategories';

/** Returns whether the server no longer has this category, so that a search in it finds nothing. */
export function useIsCategoryRemoved(categoryId: number) {
  const { data } = useQuery(isDailyRentCategories(categoryId) ? bookingCategoriesQuery : categoriesQuery);
  return categoryId > 0 && data !== undefined && data.every((category) => category.id !== categoryId);
}
