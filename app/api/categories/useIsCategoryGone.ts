import { useQuery } from '@tanstack/react-query';
import { isDailyRentCategories } from '@/app/core/helpers';
import { bookingCategoriesQuery } from './useBookingCategories';
import { categoriesQuery } from './useCategories';

/** Whether the server no longer has the category: nothing can be found in it. */
export function useIsCategoryGone(id: number) {
  const { data } = useQuery(isDailyRentCategories(id) ? bookingCategoriesQuery : categoriesQuery);
  return id > 0 && data !== undefined && data.every((category) => category.id !== id);
}
