/*
 * Estimates the price history of a district from the listings that exist now. It finds the
 * district nearest to a point, averages comparable prices of one category, and projects that
 * average backwards at a fixed monthly growth. The earlier periods are therefore calculated, not
 * recorded.
 */
import type { ListingStats, Point } from '@/contract/generated/server';
import { categoryMarkets } from '../../market/categories';
import { districts, findNearest } from '../../market/places';
import type { StoredListing } from '../../records';
import type { World } from '../../world';

// Villa prices are converted to a villa of this area in square meters, so that they can be compared.
const AVERAGE_VILLA_AREA = 350;
/**
 * Land is compared by price per meter and villas by the price of a standard size: 1,400,000 for
 * 400 m² becomes 3500 * 350 = 1,225,000. Other categories keep their full price. A missing or zero
 * area counts as 1 to avoid dividing by zero.
 */
const getComparablePrice = ({ category, price, area }: StoredListing) => {
  const meterPrice = price / Math.max(1, area ?? 1);
  if (category === 2) return meterPrice;
  return category === 3 ? meterPrice * AVERAGE_VILLA_AREA : price;
};

const MONTHS = 12;
const MONTHLY_GROWTH = 0.004;

/** Returns average prices in the district at a point, oldest period first. */
export function getDistrictPriceHistory(
  world: World,
  { category, location }: { category: number; location: Point },
  { months, periods }: { months: number; periods: number },
): ListingStats | null {
  const district = findNearest(districts, location, 15);
  if (!district || !categoryMarkets[category]) return null;
  const categoryListings = [...world.listings.values()].filter((listing) => listing.category === category);
  const districtListings = categoryListings.filter(({ district_id }) => district_id === district.id);
  // A district without listings in this category uses those of its whole city. If there are none
  // either, the result is null.
  const comparedListings = districtListings.length
    ? districtListings
    : categoryListings.filter(({ city_id }) => city_id === district.cityId);
  if (!comparedListings.length) return null;
  const price =
    comparedListings.reduce((sum, listing) => sum + getComparablePrice(listing), 0) / comparedListings.length;

  const now = new Date();
  // Numbers the periods from year 0. With three-month periods, May 2025 is floor(24304 / 3) =
  // 8101, which is labeled "2-2025". `months` must divide 12 evenly for the labels to work.
  const current = Math.floor((now.getFullYear() * MONTHS + now.getMonth()) / months);
  const perYear = MONTHS / months;
  return {
    name: district.ar,
    district_id: district.id,
    values: Array.from({ length: periods }, (_, order) => {
      // Order 0 is the oldest period. With eight periods of three months it is seven periods back,
      // so its price is 1 - 7 * 3 * 0.004 = 91.6% of the current average.
      const periodsAgo = periods - 1 - order;
      const year = Math.floor((current - periodsAgo) / perYear);
      return {
        time_range: `${((current - periodsAgo) % perYear) + 1}-${year}`,
        year,
        order,
        count: Math.max(1, comparedListings.length - periodsAgo),
        price: Math.round(price * (1 - periodsAgo * months * MONTHLY_GROWTH)),
      };
    }),
  };
}
