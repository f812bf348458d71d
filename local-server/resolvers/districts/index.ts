/*
 * Answers GraphQL operations on district ratings, price history and property deals. The resolvers
 * check the user and the input, then leave the work to the neighboring modules. Deal statistics
 * are assembled here: deals of the requested quarter are summarized as a whole and by month, both
 * against the quarter before.
 */
import type { MojStatsQryInput, Resolvers } from '@/contract/generated/server';
import { localizedError, requireUser } from '../../context';
import { findDistrict } from '../../market/places';
import { createDistrictDeals, mojCategories, summarizeDeals } from './deals';
import { getDistrictPriceHistory } from './prices';
import { addDistrictReview, getDistrictRatingDetails } from './ratings';

/**
 * `month` starts at 0. UTC is used for both creating and formatting the date, because midnight on
 * the 1st would fall in the previous month in time zones behind UTC.
 */
const getMonthName = (month: number, language: string) =>
  new Date(Date.UTC(2024, month, 1)).toLocaleDateString(language, { month: 'long', timeZone: 'UTC' });

function getAdvancedStats(data?: MojStatsQryInput | null) {
  const deals = createDistrictDeals(data);
  if (!deals.length) return null;
  const earlierDeals = createDistrictDeals(data, 1);
  const months = [...new Set(deals.map(({ month }) => month))].sort((first, second) => first - second);
  // Only months with deals are listed. Each month's growth is measured against the whole earlier
  // quarter, not against the month before. Dates are in ISO format, so comparing them as text puts
  // the newest deal first.
  return {
    ...summarizeDeals(deals, earlierDeals),
    deals: deals.sort((first, second) => second.date.localeCompare(first.date)),
    monthly: months.map((month) => ({
      ...summarizeDeals(
        deals.filter((deal) => deal.month === month),
        earlierDeals,
      ),
      month: { name_ar: getMonthName(month, 'ar'), name_en: getMonthName(month, 'en') },
    })),
  };
}

/** Resolvers for ratings of districts and for property prices. */
export const districtStats: Resolvers = {
  RatingQueries: {
    getDistrictRate: (_, { district_id, offset }, { world }) =>
      findDistrict(district_id) ? getDistrictRatingDetails(world, district_id, offset ?? 0) : null,
  },
  UserMutations: {
    addDistrictRating: (_, { district_id, review }, context) => {
      const { user_id } = requireUser(context);
      if (!findDistrict(district_id)) throw localizedError(context, 'الحي غير موجود', 'District not found');
      // A missing review or a rate outside 1 to 5 is refused with `false` before stored reviews
      // change, whereas an unknown district throws.
      if (!review || review.rate < 1 || review.rate > 5) return false;
      addDistrictReview(context.world, district_id, user_id, review);
      return true;
    },
  },
  TarvikPlusQueries: {
    plusStats: (_, query, context) => {
      requireUser(context);
      // Eight periods of three months cover two years.
      return getDistrictPriceHistory(context.world, query, { months: 3, periods: 8 });
    },
  },
  MojStatsQueries: {
    getByDistrict: (_, { data }) => getAdvancedStats(data),
    getByDistrictAdvanced: (_, { data }) => getAdvancedStats(data),
    info: () => ({ MojCategories: mojCategories }),
  },
};
