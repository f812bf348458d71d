import type { BookingPrice, ListingDiscount, WeekDay } from '@/contract/generated/server';
import { createRandom } from '../../random';
import type { StoredListing } from '../../records';
import { memoizeById, type World } from '../../world';

export const DAY = 86400000;
export const startOfToday = () => Math.floor(Date.now() / DAY) * DAY;
/** Returns midnight (UTC) of the day that contains this time. */
export const startOfDay = (time: number) => Math.floor(time / DAY) * DAY;

const weekDays: WeekDay[] = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];
const isWeekend = (day: WeekDay) => day === 'THURSDAY' || day === 'FRIDAY' || day === 'SATURDAY';

// Number of nights that cost as much as the rent, by rent period: 2 is a month, 3 a year.
const nightsPerRent: Record<number, number> = { 2: 20, 3: 150 };

const createWeekPrices = (world: World) =>
  memoizeById((id) => {
    const { price = 0, rent_period } = world.listings.get(id) ?? {};
    const nights = nightsPerRent[rent_period ?? 1] ?? 1;
    const weekendFactor = world.isSample(id) ? 1.3 : 1;
    return new Map(
      weekDays.map((day) => [day, Math.round((price / nights) * (isWeekend(day) ? weekendFactor : 1))]),
    );
  });
export const getWeekdayPrices = (world: World, listingId: number) =>
  world.getOrCreate(createWeekPrices)(listingId);

/** Applies a listing's changed price per night to every day of the week. */
export function setAllWeekdayPrices(world: World, { id, price, rent_period }: StoredListing) {
  if ((rent_period ?? 1) === 1) for (const day of weekDays) getWeekdayPrices(world, id).set(day, price);
}

const createDayPrices = () => memoizeById(() => new Map<number, number>());
/** Returns the prices that a host has set for single days. */
export const getSingleDayPrices = (world: World, listingId: number) =>
  world.getOrCreate(createDayPrices)(listingId);

const createDiscounts = (world: World) =>
  memoizeById((id): ListingDiscount => {
    const random = createRandom(id * 11);
    random.next();
    const isSample = world.isSample(id);
    return {
      discount_daily_rentable_1_day: 0,
      discount_daily_rentable_7_day: isSample ? random.pick([0, 0, 5, 10]) : 0,
      discount_daily_rentable_28_day: isSample ? random.pick([0, 10, 20]) : 0,
    };
  });
export const getDiscounts = (world: World, listingId: number) =>
  world.getOrCreate(createDiscounts)(listingId);

export function getNightPrice(world: World, listingId: number, day: number) {
  const weekDay = weekDays[new Date(day).getUTCDay()] ?? 'SUNDAY';
  return (
    getSingleDayPrices(world, listingId).get(day) ?? getWeekdayPrices(world, listingId).get(weekDay) ?? 0
  );
}

/** Calculates the price of a stay with its discount. The check-out day isn't charged. */
export function calculateStayPrice(
  world: World,
  { id }: StoredListing,
  from: number,
  to: number,
): BookingPrice {
  let total_price = 0;
  let nights = 0;
  for (let day = startOfDay(from); day < startOfDay(to); day += DAY) {
    total_price += getNightPrice(world, id, day);
    nights += 1;
  }
  const discount = getDiscounts(world, id);
  const steps = [
    [28, discount.discount_daily_rentable_28_day, 'DISCOUNT_FOR_ONE_MONTH_AND_MORE'],
    [7, discount.discount_daily_rentable_7_day, 'DISCOUNT_FOR_ONE_WEEK_AND_MORE'],
    [1, discount.discount_daily_rentable_1_day, 'DISCOUNT_FOR_ONE_DAY_AND_MORE'],
  ] as const;
  const step = steps.find(([least, percent]) => nights >= least && percent);
  return {
    total_price,
    discounted_price: Math.round(total_price * (1 - (step?.[1] ?? 0) / 100)),
    discount_reason: step?.[2] ?? null,
  };
}
