import { getIdsForGroup, loadBookingCategoriesIds } from '@/app/api/categories';
import { CATEGORY_ALL_DAILY_RENT } from '@/app/domain';

/**
 * Pseudo ids never reach the server: they stand for the ids of their group. Those of daily rent
 * may have to be loaded first, and whoever needs them fails with them.
 */
export async function categoryCondition(category: number): Promise<{ eq: number } | { inar: number[] }> {
  if (category > 0) return { eq: category };
  const isDailyRent = category === CATEGORY_ALL_DAILY_RENT;
  return { inar: isDailyRent ? await loadBookingCategoriesIds() : getIdsForGroup(category) };
}
