/*
 * Works out what the nights of a listing cost. A night takes the price set for its own day if
 * there is one, and otherwise the price of its weekday, which is derived from the listing's price.
 * A stay adds up its nights and then takes off at most one discount, chosen by length. The prices
 * and discounts of a listing are kept in the world, and callers get the kept maps themselves, so
 * setting an entry changes later prices.
 */
import type { BookingPrice, ListingDiscount, WeekDay } from '@/contract/generated/server';
import { createRandom } from '../../random';
import type { StoredListing } from '../../records';
import { lazily, type World } from '../../world';

/**
 * Milliseconds. UTC days all have this length, so adding it to one UTC midnight gives the next.
 */
export const DAY = 86400000;
export const today = () => Math.floor(Date.now() / DAY) * DAY;
/** The UTC midnight of the day that a time lies in. */
export const dayOf = (time: number) => Math.floor(time / DAY) * DAY;

/**
 * Sunday has to come first, because `getUTCDay` counts from 0 for Sunday and its result is the
 * index here.
 */
const weekDays: WeekDay[] = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];
const isWeekend = (day: WeekDay) => day === 'THURSDAY' || day === 'FRIDAY' || day === 'SATURDAY';

// A single night costs more than its share of a month or a year.
const nightsPaid: Record<number, number> = { 2: 20, 3: 150 };

const createWeekPrices = (world: World) =>
  lazily((id) => {
    const { price = 0, rent_period } = world.listings.get(id) ?? {};
    // A missing `rent_period` counts as 1, and one that is not in the table divides by 1. With
    // period 2 and a price of 3000 a night is 3000 / 20 = 150, and 195 on a weekend night of a
    // sample listing.
    const nights = nightsPaid[rent_period ?? 1] ?? 1;
    const rise = world.isSample(id) ? 1.3 : 1;
    return new Map(weekDays.map((day) => [day, Math.round((price / nights) * (isWeekend(day) ? rise : 1))]));
  });
export const weekPrices = (world: World, id: number) => world.keep(createWeekPrices)(id);

/** A host who corrects the price of a night means every night of the week. */
export function correctWeekPrices(world: World, { id, price, rent_period }: StoredListing) {
  // With another rent period the price covers more than a night, so the week prices are left
  // alone.
  if ((rent_period ?? 1) === 1) for (const day of weekDays) weekPrices(world, id).set(day, price);
}

const createDayPrices = () => lazily(() => new Map<number, number>());
/** Prices that a host has set for single days. */
export const dayPrices = (world: World, id: number) => world.keep(createDayPrices)(id);

const createDiscounts = (world: World) =>
  lazily((id): ListingDiscount => {
    const random = createRandom(id * 11);
    random.next();
    const isSample = world.isSample(id);
    return {
      discount_daily_rentable_1_day: 0,
      discount_daily_rentable_7_day: isSample ? random.pick([0, 0, 5, 10]) : 0,
      discount_daily_rentable_28_day: isSample ? random.pick([0, 10, 20]) : 0,
    };
  });
export const discounts = (world: World, id: number) => world.keep(createDiscounts)(id);

export function priceOfNight(world: World, id: number, day: number) {
  const weekDay = weekDays[new Date(day).getUTCDay()] ?? 'SUNDAY';
  // `??` lets a day price of 0 stand. Keys have to be UTC midnights, or the day's own price is not
  // found.
  return dayPrices(world, id).get(day) ?? weekPrices(world, id).get(weekDay) ?? 0;
}

/** The check-out day is not slept in. */
export function priceOfStay(world: World, { id }: StoredListing, from: number, to: number): BookingPrice {
  let total_price = 0;
  let nights = 0;
  // Both ends are cut to midnight first, so hours don't matter. When `to` is not on a later day
  // than `from`, no night is counted and the total is 0.
  for (let day = dayOf(from); day < dayOf(to); day += DAY) {
    total_price += priceOfNight(world, id, day);
    nights += 1;
  }
  const discount = discounts(world, id);
  // The longest stay comes first because `find` stops at the first match. A discount of 0 is
  // passed over: 30 nights with 0 for 28 days and 10 for 7 days get 10 percent off, so 3000
  // becomes 2700.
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
