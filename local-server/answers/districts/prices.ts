/*
 * Builds a price history from today's listings of one category near a point. The average comes
 * from the district, or from its city when the district has none, and earlier periods are reckoned
 * back from it at a fixed growth rate. The result is null when no district is near, the category
 * is unknown or no listing is found.
 */
import type { ListingStats, Point } from '@/contract/generated/server';
import { trades } from '../../market/categories';
import { districts, nearest } from '../../market/places';
import type { StoredListing } from '../../records';
import type { World } from '../../world';

// What the average price of a category stands for.
const VILLA = 350;
/**
 * A missing or zero area counts as 1, which avoids dividing by zero. In category 3 a price of
 * 700000 for 500 square metres is 1400 a metre, so it counts as 490000.
 */
const priceOf = ({ category, price, area }: StoredListing) => {
  const perMetre = price / Math.max(1, area ?? 1);
  if (category === 2) return perMetre;
  return category === 3 ? perMetre * VILLA : price;
};

const MONTHS = 12;
const GROWTH = 0.004;

/** Average prices around a point, the oldest period first. */
export function priceHistory(
  world: World,
  { category, location }: { category: number; location: Point },
  { months, periods }: { months: number; periods: number },
): ListingStats | null {
  const district = nearest(districts, location, 15);
  if (!district || !trades[category]) return null;
  const ofCategory = [...world.listings.values()].filter((listing) => listing.category === category);
  const here = ofCategory.filter(({ district_id }) => district_id === district.id);
  const known = here.length ? here : ofCategory.filter(({ city_id }) => city_id === district.cityId);
  if (!known.length) return null;
  const price = known.reduce((sum, listing) => sum + priceOf(listing), 0) / known.length;

  const now = new Date();
  // Numbers the periods without a break across years. In May 2025 with 3 months a period, (2025 *
  // 12 + 4) / 3 gives 8101; divided by 4 that is year 2025 with 1 left over, so the range reads
  // "2-2025".
  const current = Math.floor((now.getFullYear() * MONTHS + now.getMonth()) / months);
  const perYear = MONTHS / months;
  return {
    name: district.ar,
    district_id: district.id,
    values: Array.from({ length: periods }, (_, order) => {
      // The first value lies furthest back. With 8 periods of 3 months it is 21 months ago, and
      // its price is 21 * 0.004 = 8.4 percent below today's.
      const ago = periods - 1 - order;
      const year = Math.floor((current - ago) / perYear);
      return {
        time_range: `${((current - ago) % perYear) + 1}-${year}`,
        year,
        order,
        count: Math.max(1, known.length - ago),
        price: Math.round(price * (1 - ago * months * GROWTH)),
      };
    }),
  };
}
