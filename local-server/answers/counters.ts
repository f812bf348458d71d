import type { IncrementTypes, ListingCounters } from '@/contract/generated/server';
import { createRandom } from '../random';
import type { StoredListing } from '../records';
import { dateOf, lazily, seconds, type World } from '../world';
import { countBoostedView } from './boosts';
import { countInCampaign } from './campaigns';

const DAY = 86400;

type Counters = Record<Exclude<keyof ListingCounters, 'leads' | '__typename'>, number>;

// Seen a few times a day since it was created.
const createCounters = (world: World) =>
  lazily((id): Counters => {
    const random = createRandom(id * 23);
    random.next();
    const since = (world.isSample(id) && world.listings.get(id)?.create_time) || seconds();
    const days = (seconds() - since) / DAY;
    const views = Math.round(days * random.between(2, 40));
    return {
      impressions: views * random.whole(5, 14),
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

/** What visitors have done, and how many of them are leads: those who got in touch or told others. */
export function countersOf(world: World, id: number) {
  const counters = world.keep(createCounters)(id);
  const { calls, msgs, whatsapp, shared } = counters;
  return { ...counters, leads: calls + msgs + whatsapp + shared };
}

// Other types report the time spent on the page and looks at the phone number, which nothing shows.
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

export function count(world: World, listing: StoredListing, name: keyof Counters) {
  world.keep(createCounters)(listing.id)[name] += 1;
  countInCampaign(world, listing, name);
  if (name === 'views') countBoostedView(world, listing.id);
}

/** The days that a listing has been there for share its visits. */
export function lastWeek(world: World, { id, create_time }: StoredListing) {
  const { impressions, views, leads } = countersOf(world, id);
  const created = dateOf(create_time * 1000);
  const days = Array.from({ length: 7 }, (_, index) => {
    const day = dateOf(Date.now() - (6 - index) * DAY * 1000);
    return { day, weight: day < created ? 0 : 3 + ((id + index * 5) % 7) };
  });
  const weights = days.reduce((sum, { weight }) => sum + weight, 0);
  const ofWeek = Math.min(1, (7 * DAY) / (seconds() - create_time));
  return days.map(({ day, weight }) => {
    const share = (ofWeek * weight) / weights;
    return {
      day,
      impressions: Math.round(impressions * share),
      views: Math.round(views * share),
      leads: Math.round(leads * share),
    };
  });
}
