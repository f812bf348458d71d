import { useBookingCategories, useCategories } from '@/app/api/categories';
import { CATEGORY_ALL_DAILY_RENT } from '@/app/domain';

type CategoryCondition = { eq: number } | { inar: number[] };

/** Pseudo ids never reach the server: they stand for the ids of their group. */
export function useCategoryCondition(category: number): CategoryCondition {
  const { getIdsForGroup } = useCategories();
  const { bookingCategoriesIds } = useBookingCategories();
  if (category === CATEGORY_ALL_DAILY_RENT) return { inar: bookingCategoriesIds };
  return category > 0 ? { eq: category } : { inar: getIdsForGroup(category) };
}
