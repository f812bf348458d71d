import { getIdsForGroup, loadBookingCategoryIds } from '@/app/api/categories';
import { CATEGORY_ALL_DAILY_RENT } from '@/app/domain';

/**
 * Builds the category condition of a search. The server doesn't know the ids of category groups, so a group
 * is replaced by the ids of its categories. The daily rent categories may have to be loaded first, which can
 * fail.
 */
export async function buildCategoryCondition(category: number): Promise<{ eq: number } | { inar: number[] }> {
  if (category > 0) return { eq: category };
  const isDailyRent = category === CATEGORY_ALL_DAILY_RENT;
  return { inar: isDailyRent ? await loadBookingCategoryIds() : getIdsForGroup(category) };
}
