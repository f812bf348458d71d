/*
 * Holds the requests of the world as one list, made from samples on first use and extended at its
 * front by new requests. Each request expires a fixed time after its creation. The other functions
 * derive things from a single request without changing it: its district, and the flat form of its
 * search conditions.
 */
import type { UserSearch } from '@/contract/generated/server';
import { DAY } from '../../market/people';
import { districts, nearest } from '../../market/places';
import type { StoredRequest } from '../../records';
import { seconds, type World } from '../../world';
import { createSamples } from './samples';

const LIFE = 90 * DAY;

/** The newest first. */
const createRequests = (world: World): StoredRequest[] =>
  createSamples(world)
    .map((sample) => ({ ...sample, expiration_time: sample.create_time + LIFE }))
    .sort((one, other) => other.create_time - one.create_time);

export const requests = (world: World) => world.keep(createRequests);

export function addRequest(
  world: World,
  request: Omit<StoredRequest, 'user_search_id' | 'create_time' | 'expiration_time'>,
) {
  const all = requests(world);
  // New requests go to the front, so the first match is the user's latest. If that one has second
  // 100 and the clock still says 100, the new one gets 101.
  const last = all.find(({ user_id }) => user_id === request.user_id)?.create_time ?? 0;
  // A user's requests are told apart by their second.
  const create_time = Math.max(seconds(), last + 1);
  const user_search_id = Math.max(...all.map((one) => one.user_search_id)) + 1;
  all.unshift({ ...request, user_search_id, create_time, expiration_time: create_time + LIFE });
}

export const districtOf = ({ location }: StoredRequest) => nearest(districts, location, 5);

const LOWEST_PRICE = 1;
const HIGHEST_PRICE = 1e12;

/** What is wanted of each field, with the ends that were left open left out. */
export function wantedOf({ where }: StoredRequest): Partial<UserSearch> {
  // Price bounds equal to the two limits count as open, and a lower bound of 0 is dropped for any
  // field, while an upper bound of 0 is kept. A price from 1 to 500000 gives only price_lte, and
  // data.price has just its upper end.
  const wanted: [string, number][] = [];
  const ranges: Record<string, { gte?: number; lte?: number }> = {};
  for (const [field, condition] of Object.entries(where ?? {})) {
    if (!condition || typeof condition === 'string') continue;
    const isPrice = field.startsWith('price');
    const gte = isPrice && condition.gte === LOWEST_PRICE ? undefined : condition.gte || undefined;
    const lte = isPrice && condition.lte === HIGHEST_PRICE ? undefined : (condition.lte ?? undefined);
    // The plain field takes the exact value, or else the lower bound. With only an upper bound it
    // is left out.
    const value = condition.eq ?? gte;
    if (value !== undefined) wanted.push([field, Number(value)]);
    if (gte !== undefined) wanted.push([`${field}_gte`, gte]);
    if (lte !== undefined) wanted.push([`${field}_lte`, lte]);
    ranges[field] = { gte, lte };
  }
  return { ...Object.fromEntries(wanted), data: { price: ranges.price ?? null, area: ranges.area ?? null } };
}
