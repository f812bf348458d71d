/*
 * Generates sample property deals for a district and quarter, and condenses lists of deals into
 * statistics. The request's category is translated to a market whose rate and area range shape the
 * deals. Callers create one list for the requested quarter and another with `quartersAgo` set,
 * then pass both to the summary, which needs the earlier list only for price growth.
 */
import type { MojDeal, MojDistrictStats, MojStatsQryInput } from '@/contract/generated/server';
import { categoryMarkets } from '../../market/categories';
import { getLandPlanNumber, PARCELS } from '../../market/parcels';
import { findDistrict } from '../../market/places';
import { createRandom } from '../../random';

/**
 * `moj_category_id` is matched with the request as text, while `tarvik_category_id` is the key
 * into `categoryMarkets`.
 */
export const mojCategories = [
  { moj_category_id: 0, tarvik_category_id: 2, name_ar: 'أرض', name_en: 'Land', home_page: true },
  { moj_category_id: 3, tarvik_category_id: 6, name_ar: 'شقة', name_en: 'Apartment', home_page: true },
  { moj_category_id: 4, tarvik_category_id: 8, name_ar: 'محل', name_en: 'Store', home_page: false },
];

/**
 * The added fields let callers group deals by month (0 to 11, in UTC) and split averages by use.
 */
interface Deal extends MojDeal {
  month: number;
  isCommercial: boolean;
}

const QUARTER = 3;
// A shop's sale price, in yearly rents.
const SHOP_YEARS = 14;

/** Creates the sample property deals in a district for one quarter, unsorted. */
export function createDistrictDeals(data: MojStatsQryInput | null | undefined, quartersAgo = 0): Deal[] {
  const { district_id, moj_category, time_range, year } = data ?? {};
  const district = findDistrict(district_id);
  const category = mojCategories.find(({ moj_category_id }) => String(moj_category_id) === moj_category);
  const market = categoryMarkets[category?.tarvik_category_id ?? 0];
  if (!district || !market || !year || !time_range || time_range < 1 || time_range > 4) return [];
  // Counting quarters from year 0 lets the subtraction cross a year boundary. For the first
  // quarter of 2024 and one quarter ago, 8096 - 1 = 8095, which is year 2023 and remainder 3, so
  // the period begins in October 2023.
  const quarter = year * 4 + time_range - 1 - quartersAgo;
  const begin = Date.UTC(Math.floor(quarter / 4), (quarter % 4) * QUARTER);
  // The current quarter ends now, so that no deal is dated in the future. A quarter that hasn't
  // begun ends before it begins and gives an empty list.
  const end = Math.min(Date.now(), Date.UTC(Math.floor(quarter / 4), (quarter % 4) * QUARTER + QUARTER) - 1);
  if (end < begin) return [];

  // Seeded with the district alone, so its price level is the same for all quarters and
  // categories.
  const level = createRandom(district.id).between(0.7, 1.5);
  const random = createRandom(district.id * 1000 + quarter * 7 + Number(moj_category));
  const isShop = category?.tarvik_category_id === 8;
  // Prices grow by 1% of the base per quarter, counted from the first quarter of 2024: the factor
  // is 1.04 a year later and below 1 for earlier quarters.
  const averagePrice = market.rate * (isShop ? SHOP_YEARS : 1) * level * (1 + (quarter - 2024 * 4) * 0.01);
  return Array.from({ length: random.integer(6, 40) }, () => {
    // All draws share one generator, so adding or reordering a draw changes the values after it.
    const parcel = random.integer(1, PARCELS);
    // Every fifth parcel is commercial and costs 1.6 times as much per meter. Shops are all
    // commercial, but skip that factor because their average is already based on yearly rents.
    const isCommercial = isShop || parcel % 5 === 0;
    const area = random.integer(...market.area);
    const meterPrice = Math.round(
      averagePrice * random.between(0.9, 1.1) * (isCommercial && !isShop ? 1.6 : 1),
    );
    const day = new Date(random.integer(begin, end));
    return {
      month: day.getUTCMonth(),
      isCommercial,
      date: day.toISOString().slice(0, 10),
      area,
      meterPrice,
      price: area * meterPrice,
      planNo: getLandPlanNumber(district.id),
      parcelNo: String(parcel),
    };
  });
}

const sum = (deals: Deal[], field: 'price' | 'area') => deals.reduce((total, deal) => total + deal[field], 0);
/**
 * Weights the average by area: 100 m² at 1000 and 300 m² at 2000 give 1750, not 1500. An empty
 * list gives 0.
 */
const getMeterPrice = (deals: Deal[]) => Math.round(sum(deals, 'price') / Math.max(1, sum(deals, 'area')));

export function summarizeDeals(deals: Deal[], earlierDeals: Deal[]): MojDistrictStats {
  const before = getMeterPrice(earlierDeals);
  const now = getMeterPrice(deals);
  // Growth is a percentage with one decimal: from 2000 to 2050 is 2.5. It is 0 if either period
  // has no price, which also avoids dividing by zero.
  return {
    net: sum(deals, 'price'),
    deals_count: deals.length,
    average_meter_price: now,
    average_residential_meter_price: getMeterPrice(deals.filter(({ isCommercial }) => !isCommercial)),
    average_commercial_meter_price: getMeterPrice(deals.filter(({ isCommercial }) => isCommercial)),
    price_growth: before && now ? Math.round((now / before - 1) * 1000) / 10 : 0,
  };
}
