/*
 * Keeps a world's property requests in one list, filled with samples on first use, and converts
 * stored requests to the fields of a UserSearch. addPropertyRequest prepends to the array from
 * getPropertyRequests, so it relies on getting the same array on each call. The newest-first order
 * matters, because new timestamps are derived from it.
 */
import type { UserSearch } from '@/contract/generated/server';
import { DAY } from '../../market/people';
import { districts, findNearest } from '../../market/places';
import type { StoredRequest } from '../../records';
import { nowInSeconds, type World } from '../../world';
import { createSampleRequests } from './samples';

const REQUEST_LIFETIME = 90 * DAY;

/** Creates the sample requests, newest first. */
const createRequests = (world: World): StoredRequest[] =>
  createSampleRequests(world)
    .map((sample) => ({ ...sample, expiration_time: sample.create_time + REQUEST_LIFETIME }))
    .sort((first, second) => second.create_time - first.create_time);

export const getPropertyRequests = (world: World) => world.getOrCreate(createRequests);

export function addPropertyRequest(
  world: World,
  request: Omit<StoredRequest, 'user_search_id' | 'create_time' | 'expiration_time'>,
) {
  const all = getPropertyRequests(world);
  // With the newest first, find returns the user's latest request. If that one has time 1000 and
  // the clock still shows 1000, the new request gets 1001.
  const last = all.find(({ user_id }) => user_id === request.user_id)?.create_time ?? 0;
  // A user's requests are identified by `create_time`, so no two may have the same one.
  const create_time = Math.max(nowInSeconds(), last + 1);
  // The list is ordered by time and not by id, so the highest id must be searched for. This needs
  // at least one existing request, as the maximum of nothing is -Infinity.
  const user_search_id = Math.max(...all.map((existing) => existing.user_search_id)) + 1;
  all.unshift({ ...request, user_search_id, create_time, expiration_time: create_time + REQUEST_LIFETIME });
}

export const findRequestDistrict = ({ location }: StoredRequest) => findNearest(districts, location, 5);

const LOWEST_PRICE = 1;
const HIGHEST_PRICE = 1e12;

/** Converts a request's conditions to fields, e.g. `price_gte`. Leaves out limits that allow any price. */
export function flattenConditions({ where }: StoredRequest): Partial<UserSearch> {
  const fields: [string, number][] = [];
  const ranges: Record<string, { gte?: number; lte?: number }> = {};
  for (const [field, condition] of Object.entries(where ?? {})) {
    if (!condition || typeof condition === 'string') continue;
    const isPrice = field.startsWith('price');
    // A lower limit of 0 or null counts as no limit, whereas an upper limit of 0 is kept.
    const gte = isPrice && condition.gte === LOWEST_PRICE ? undefined : condition.gte || undefined;
    const lte = isPrice && condition.lte === HIGHEST_PRICE ? undefined : (condition.lte ?? undefined);
    // The bare field holds the exact value or else the lower limit: an area of { gte: 100, lte:
    // 200 } gives area 100, area_gte 100 and area_lte 200.
    const value = condition.eq ?? gte;
    if (value !== undefined) fields.push([field, Number(value)]);
    if (gte !== undefined) fields.push([`${field}_gte`, gte]);
    if (lte !== undefined) fields.push([`${field}_lte`, lte]);
    ranges[field] = { gte, lte };
  }
  return { ...Object.fromEntries(fields), data: { price: ranges.price ?? null, area: ranges.area ?? null } };
}
