/*
 * Keeps the activity counters of each listing in memory and derives leads and weekly statistics
 * from them. A listing's counters are created on first use, then changed in place by increments,
 * which are also passed on to campaigns and, for views, to boosts. The weekly figures are not
 * recorded per day: they are spread over seven days from the running totals.
 */
import type { IncrementTypes, ListingCounters } from '@/contract/generated/server';
import { createRandom } from '../random';
import type { StoredListing } from '../records';
import { formatSaudiDate, memoizeById, nowInSeconds, type World } from '../world';
import { countBoostedView } from './boosts';
import { countCampaignAction } from './campaigns';

const DAY = 86400;

type Counters = Record<Exclude<keyof ListingCounters, 'leads' | '__typename'>, number>;

// Sample listings start with some views for each day since they were created.
const createCounters = (world: World) =>
  memoizeById((id): Counters => {
    // The generator is built from the id, so a listing's figures don't depend on which listing is
    // read first.
    const random = createRandom(id * 23);
    random.next();
    // A listing that isn't a sample counts from now, so its age is 0 days and every counter starts
    // at 0.
    const since = (world.isSample(id) && world.listings.get(id)?.create_time) || nowInSeconds();
    const days = (nowInSeconds() - since) / DAY;
    // A sample that is 10 days old with a factor of 20 gets 200 views, and from these 5 calls and
    // 3 screens.
    const views = Math.round(days * random.between(2, 40));
    return {
      impressions: views * random.integer(5, 14),
      views,
      screens: Math.round(views / 60),
      calls: Math.round(views / 40),
      answers: Math.round(views / 80),
      msgs: Math.round(views / 70),
      shared: Math.round(views / 90),
      favorited: Math.round(views / 50),
      whatsapp: Math.round(views / 45),
      location_clicks: Math.round(views / 30),
      play_video: Math.round(views / 100),
    };
  });

/** Returns a listing's counters. Leads are calls, messages, WhatsApp contacts and shares. */
export function getListingCounters(world: World, listingId: number) {
  const counters = world.getOrCreate(createCounters)(listingId);
  const { calls, msgs, whatsapp, shared } = counters;
  // Leads are summed on each read and not stored, so they can't drift from the four counters. The
  // copy also keeps callers from changing the stored object.
  return { ...counters, leads: calls + msgs + whatsapp + shared };
}

// Counters by increment type. Types missing here, e.g. the time spent on a screen, are never shown.
export const counterNames: Partial<Record<IncrementTypes, keyof Counters>> = {
  impressions: 'impressions',
  views: 'views',
  calls: 'calls',
  shared: 'shared',
  msgs: 'msgs',
  videos: 'play_video',
  location: 'location_clicks',
  answers: 'answers',
  whatsapp: 'whatsapp',
  screens: 'screens',
};

export function incrementListingCounter(world: World, listing: StoredListing, counterName: keyof Counters) {
  world.getOrCreate(createCounters)(listing.id)[counterName] += 1;
  countCampaignAction(world, listing, counterName);
  if (counterName === 'views') countBoostedView(world, listing.id);
}

/** Estimates the daily counters of the last week. Days before the listing was created have none. */
export function getLastWeekStats(world: World, { id, create_time }: StoredListing) {
  const { impressions, views, leads } = getListingCounters(world, id);
  const created = formatSaudiDate(create_time * 1000);
  const days = Array.from({ length: 7 }, (_, index) => {
    // Index 0 is six days ago and index 6 is today.
    const day = formatSaudiDate(Date.now() - (6 - index) * DAY * 1000);
    // Weights run from 3 to 9 and depend on the id, so the chart is uneven but stable: id 10 gives
    // 6 for the first day and 4 for the second. Comparing the dates as text needs a format that
    // sorts by time.
    return { day, weight: day < created ? 0 : 3 + ((id + index * 5) % 7) };
  });
  const weights = days.reduce((sum, { weight }) => sum + weight, 0);
  // The part of the totals that belongs to this week: a quarter for a listing 28 days old,
  // everything for one younger than a week.
  const weekShare = Math.min(1, (7 * DAY) / (nowInSeconds() - create_time));
  return days.map(({ day, weight }) => {
    const share = (weekShare * weight) / weights;
    return {
      day,
      impressions: Math.round(impressions * share),
      views: Math.round(views * share),
      leads: Math.round(leads * share),
    };
  });
}
