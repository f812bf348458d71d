/*
 * Sells promotions measured in views and counts those views down. A payment's type text is parsed
 * into a listing and a number of views, starting the boost stores both in a map kept per world,
 * and each counted view moves the boost towards its target until it is dropped. The map entry and
 * the listing's boosted flag are set and cleared together; pausing touches neither, only
 * isRunning.
 */
import type { BoostingOption, BoostingProgress } from '@/contract/generated/server';
import type { Context } from '../context';
import type { World } from '../world';

interface Boost {
  /** The views that were paid for, and those that came while it ran. */
  target: number;
  current: number;
  isRunning: boolean;
}

const offers = [
  {
    option: '3_days',
    ar: 'ترقية لمدة 3 أيام',
    en: 'Promotion for 3 days',
    views: 2000,
    price: 59,
    type_id: 11,
  },
  {
    option: '7_days',
    ar: 'ترقية لمدة أسبوع',
    en: 'Promotion for a week',
    views: 5000,
    price: 119,
    type_id: 12,
  },
  {
    option: '30_days',
    ar: 'ترقية لمدة شهر',
    en: 'Promotion for a month',
    views: 20000,
    price: 399,
    type_id: 13,
  },
];

export const boostingOptions = ({ language }: Context): BoostingOption[] =>
  offers.map(({ option, price, type_id, views, ...names }) => ({
    option,
    price,
    type_id,
    text: names[language],
    sub: `${language === 'ar' ? 'المشاهدات المتوقعة' : 'Expected views'}: ${views.toLocaleString('en')}`,
  }));

const createBoosts = () => new Map<number, Boost>();
const boosts = (world: World) => world.keep(createBoosts);

/** A payment names what it is for as "boost_7_days_1234": the option, then the listing. */
export function readBoost(type: unknown) {
  // The first group is greedy but must leave an underscore and digits at the end, so
  // "boost_7_days_1234" gives "7_days" and "1234". Text that does not match leaves option
  // undefined, no offer is found and the result is undefined.
  const [, option, id] = /^boost_(.+)_(\d+)$/.exec(String(type)) ?? [];
  const offer = offers.find((one) => one.option === option);
  return offer && { id: Number(id), target: offer.views };
}

export function startBoost(world: World, id: number, views: number) {
  // Buying again adds to what is left: at 1500 of 2000 views, another 5000 make the target 7000
  // while current stays 1500. A paused boost runs again.
  const { target = 0, current = 0 } = boosts(world).get(id) ?? {};
  boosts(world).set(id, { target: target + views, current, isRunning: true });
  Object.assign(world.listings.get(id) ?? {}, { boosted: 1 });
}

export function setBoostRunning(world: World, id: number, isRunning: boolean) {
  const boost = boosts(world).get(id);
  if (boost) boost.isRunning = isRunning;
  return Boolean(boost);
}

export function countBoostedView(world: World, id: number) {
  const boost = boosts(world).get(id);
  if (!boost?.isRunning) return;
  boost.current += 1;
  if (boost.current < boost.target) return;
  boosts(world).delete(id);
  Object.assign(world.listings.get(id) ?? {}, { boosted: 0 });
}

/** Empty while the boost is paused. */
export function boostingProgress(world: World, id: number): BoostingProgress {
  const boost = boosts(world).get(id);
  return boost?.isRunning
    ? { current: boost.current, target: boost.target }
    : { current: null, target: null };
}
