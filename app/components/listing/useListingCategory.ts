import { useBookingCategories, useCategories } from '@/app/api/categories';
import { isDailyRentCategories } from '@/app/core/helpers';
import type { CategoryFields } from '@/app/domain';

export function useListingCategory(id: number): CategoryFields | undefined {
  const { categories } = useCategories();
  const { bookingCategories } = useBookingCategories();
  return (isDailyRentCategories(id) ? bookingCategories : categories).find((category) => category.id === id);
}
