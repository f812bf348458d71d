/*
 * Sells promotions of listings that are measured in views. A payment type names the option and the
 * listing; its views are then passed to startBoost, and countBoostedView counts them down until
 * the promotion is deleted. The listing's `boosted` flag is set and cleared along with the stored
 * promotion, but pausing leaves it as it is.
 */
import type { BoostingOption, BoostingProgress } from '@/contract/generated/server';
import type { Context } from '../context';
import type { World } from '../world';

interface Boost {
  /** Number of views that the user has paid for. The promotion ends when `current` reaches it. */
  target: number;
  /**
   * Views counted so far; it stays below `target`, since the promotion is deleted on reaching it.
   */
  current: number;
  isRunning: boolean;
}

/**
 * The `option` values are also part of the payment types that parseBoostPayment reads, so both
 * must change together.
 */
const boostOffers = [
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

/**
 * After the other fields are taken out, `names` holds just `ar` and `en`, so the language can
 * serve as its key.
 */
export const getBoostingOptions = ({ language }: Context): BoostingOption[] =>
  boostOffers.map(({ option, price, type_id, views, ...names }) => ({
    option,
    price,
    type_id,
    text: names[language],
    sub: `${language === 'ar' ? 'المشاهدات المتوقعة' : 'Expected views'}: ${views.toLocaleString('en')}`,
  }));

const createBoosts = () => new Map<number, Boost>();
const getBoosts = (world: World) => world.getOrCreate(createBoosts);

/** Parses a payment type such as "boost_7_days_1234": the option, then the listing's id. */
export function parseBoostPayment(paymentType: unknown) {
  // "boost_7_days_1234" gives the option "7_days" and the id 1234. With another format or an
  // unknown option, no offer is found and the result is undefined.
  const [, option, id] = /^boost_(.+)_(\d+)$/.exec(String(paymentType)) ?? [];
  const offer = boostOffers.find((boostOffer) => boostOffer.option === option);
  return offer && { id: Number(id), target: offer.views };
}

export function startBoost(world: World, listingId: number, views: number) {
  // Buying again extends a promotion and resumes a paused one: with 1200 of 5000 views used, 2000
  // more make it 1200 of 7000.
  const { target = 0, current = 0 } = getBoosts(world).get(listingId) ?? {};
  getBoosts(world).set(listingId, { target: target + views, current, isRunning: true });
  Object.assign(world.listings.get(listingId) ?? {}, { boosted: 1 });
}

export function setBoostRunning(world: World, listingId: number, isRunning: boolean) {
  const boost = getBoosts(world).get(listingId);
  if (boost) boost.isRunning = isRunning;
  return Boolean(boost);
}

export function countBoostedView(world: World, listingId: number) {
  const boost = getBoosts(world).get(listingId);
  // Views during a pause aren't counted against the paid ones.
  if (!boost?.isRunning) return;
  boost.current += 1;
  if (boost.current < boost.target) return;
  getBoosts(world).delete(listingId);
  Object.assign(world.listings.get(listingId) ?? {}, { boosted: 0 });
}

/** Returns the views of a listing's promotion, or nulls while the promotion is paused. */
export function getBoostingProgress(world: World, listingId: number): BoostingProgress {
  const boost = getBoosts(world).get(listingId);
  return boost?.isRunning
    ? { current: boost.current, target: boost.target }
    : { current: null, target: null };
}
