/*
 * Answers queries about districts: residents' ratings, a price history around a point, and
 * summaries of deals. The resolvers check the user and the input here and leave the figures to the
 * neighbouring modules. Both deal queries share one function and give the same answer for the same
 * data.
 */
import type { MojStatsQryInput, Resolvers } from '@/contract/generated/server';
import { refuse, requireUser } from '../../context';
import { findDistrict } from '../../market/places';
import { dealsOf, mojCategories, summarize } from './deals';
import { priceHistory } from './prices';
import { addRating, readRating } from './ratings';

/**
 * `month` counts from 0, so 0 is January. Building and formatting the date both in UTC keeps the
 * first of a month from slipping into the month before.
 */
const monthName = (month: number, language: string) =>
  new Date(Date.UTC(2024, month, 1)).toLocaleDateString(language, { month: 'long', timeZone: 'UTC' });

function advanced(data?: MojStatsQryInput | null) {
  const deals = dealsOf(data);
  // Without deals the whole answer is null, not a summary of nothing.
  if (!deals.length) return null;
  const earlier = dealsOf(data, 1);
  // Only months that have a deal are listed, in calendar order.
  const months = [...new Set(deals.map(({ month }) => month))].sort((one, other) => one - other);
  return {
    ...summarize(deals, earlier),
    deals: deals.sort((one, other) => other.date.localeCompare(one.date)),
    monthly: months.map((month) => ({
      ...summarize(
        deals.filter((deal) => deal.month === month),
        earlier,
      ),
      month: { name_ar: monthName(month, 'ar'), name_en: monthName(month, 'en') },
    })),
  };
}

/** What is known about districts: what residents think, and what was paid. */
export const districtStats: Resolvers = {
  RatingQueries: {
    getDistrictRate: (_, { district_id, offset }, { world }) =>
      findDistrict(district_id) ? readRating(world, district_id, offset ?? 0) : null,
  },
  UserMutations: {
    // An unknown district is an error, but a missing review or a rate outside 1 to 5 only gives
    // false, and nothing is stored.
    addDistrictRating: (_, { district_id, review }, context) => {
      const { user_id } = requireUser(context);
      if (!findDistrict(district_id)) throw refuse(context, 'الحي غير موجود', 'District not found');
      if (!review || review.rate < 1 || review.rate > 5) return false;
      addRating(context.world, district_id, user_id, review);
      return true;
    },
  },
  TarvikPlusQueries: {
    plusStats: (_, asked, context) => {
      requireUser(context);
      // Eight periods of three months make two years.
      return priceHistory(context.world, asked, { months: 3, periods: 8 });
    },
  },
  MojStatsQueries: {
    getByDistrict: (_, { data }) => advanced(data),
    getByDistrictAdvanced: (_, { data }) => advanced(data),
    info: () => ({ MojCategories: mojCategories }),
  },
};
