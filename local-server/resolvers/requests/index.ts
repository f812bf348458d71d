/*
 * Manages property requests: what people are looking for, and how brokers find and accept those
 * requests. Users create, list and delete their own requests, which all live in one stored list in
 * the world. Brokers search that list, ignore requests or approve an agreement, and only approval
 * returns the requester's profile. Quotas and the lists of accepted and ignored requests are
 * handled in `offers`, and the title of a request is built when the field is resolved.
 */
import type { Resolvers, UserSearch } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import { findCategory, isGroupForSale } from '../../market/categories';
import { findCity, findDistrict, formatPlaceNames } from '../../market/places';
import type { StoredRequest } from '../../records';
import { createPolygonTest } from '../../search';
import { getPublicProfile } from '../users';
import { acceptRequest, describeOfferQuota, getIgnoredRequests, requireSubscribedBroker } from './offers';
import { addPropertyRequest, findRequestDistrict, flattenConditions, getPropertyRequests } from './stored';

/**
 * Used when the client gives no limit. A larger limit from the client isn't cut down to it.
 */
const MAX_REQUESTS = 200;

/**
 * Names the request's fields one by one, so that the requester's `user_id` isn't copied from it.
 * The conditions are spread first, so the place and the named fields win if both have the same
 * key.
 */
function toPublicRequest(request: StoredRequest): UserSearch {
  const { user_search_id, create_time, location, category, description } = request;
  const district = findRequestDistrict(request);
  const place = { district_id: district?.id, city_id: district?.cityId };
  return {
    ...flattenConditions(request),
    ...place,
    user_search_id,
    create_time,
    location,
    category,
    description,
  };
}

/**
 * A category without a definition of its own gets a general name that only tells sale from rent.
 */
function getCategoryName(category: number, language: Context['language']) {
  const definition = findCategory(category);
  if (definition) return definition[language];
  const isSale = isGroupForSale(category);
  if (language === 'ar') return isSale ? 'عقار للبيع' : 'عقار للإيجار';
  return isSale ? 'Property for sale' : 'Property for rent';
}

function requireRequest(context: Context, id: number) {
  const request = getPropertyRequests(context.world).find(({ user_search_id }) => user_search_id === id);
  if (!request) throw localizedError(context, 'الطلب غير موجود', 'Request not found');
  return request;
}

/**
 * Returns a new, filtered array, so removing something from it wouldn't change the stored
 * requests.
 */
const getOwnRequests = (context: Context) => {
  const { user_id } = requireUser(context);
  return getPropertyRequests(context.world).filter((request) => request.user_id === user_id);
};

export const propertyRequests: Resolvers = {
  UserQueries: {
    // `where` is sent as JSON text, so a request without conditions has the string `null` there.
    // The district is worked out from the request and is null if none is found.
    listSearches: (_, __, context) =>
      getOwnRequests(context).map((request) => ({
        ...request,
        district_id: findRequestDistrict(request)?.id ?? null,
        where: JSON.stringify(request.where),
      })),
  },
  UserMutations: {
    createSearch: (_, { location, category, where, description }, context) => {
      const { user_id } = requireUser(context);
      const request = { user_id, location, category, where: where ?? null, description: description ?? '' };
      addPropertyRequest(context.world, request);
      return true;
    },
    deleteSearch: (_, { create_time }, context) => {
      // The client identifies the request by its creation time. Searching only the user's own
      // requests keeps someone else's request from being deleted.
      const request = getOwnRequests(context).find((request) => request.create_time === create_time);
      if (!request) throw localizedError(context, 'الطلب غير موجود', 'Request not found');
      // The removal needs the full stored list, because `getOwnRequests` gives only a filtered
      // copy of it.
      const all = getPropertyRequests(context.world);
      all.splice(all.indexOf(request), 1);
      return true;
    },
  },
  UsersSearchesQueries: {
    findSearches: (_, { filter, polygon, offset, limit }, { world, user }) => {
      // Missing corners are dropped. If none are left, the area isn't restricted.
      const corners = polygon?.flatMap((corner) => corner ?? []) ?? [];
      const isInside = corners.length ? createPolygonTest(corners) : () => true;
      // Guests have no list of ignored requests, so nothing is hidden from them.
      const hidden = user && getIgnoredRequests(world, user.user_id);
      // A search for one id skips all other conditions, so it also finds the user's own requests
      // and ignored ones. Any other search leaves those out and then applies the category and the
      // polygon.
      const fits = (request: StoredRequest) =>
        filter?.user_search_id
          ? request.user_search_id === filter.user_search_id
          : request.user_id !== user?.user_id &&
            !hidden?.has(request.user_search_id) &&
            (!filter?.category || request.category === filter.category) &&
            isInside(request);
      // Filters before paging, so that `total` counts all matches and not just the returned page.
      const requests = getPropertyRequests(world).filter(fits);
      const from = offset ?? 0;
      return {
        searches: requests.slice(from, from + (limit ?? MAX_REQUESTS)).map(toPublicRequest),
        total: requests.length,
      };
    },
    getDailyQuota: (_, __, context) => describeOfferQuota(context),
    getAgreement: (_, { user_search_id }, context) => {
      // The broker's right to see agreements is checked before the request, so other users don't
      // learn whether the id exists.
      requireSubscribedBroker(context);
      requireRequest(context, user_search_id);
      return context.language === 'ar'
        ? `اتفاقية الطلب رقم ${user_search_id}: أتواصل مع صاحب الطلب بشأن طلبه فقط، ولا أشارك بياناته مع غيري، ولا تزيد عمولتي على النسبة النظامية.`
        : `Agreement for request ${user_search_id}: I contact the requester about this request only, share their details with nobody, and charge no more than the legal commission.`;
    },
  },
  UsersSearchesMutations: {
    ignoreSearch: (_, { user_search_id }, context) => {
      const { user_id } = requireSubscribedBroker(context);
      // Looks the request up first, so only ids of existing requests are stored. Ignoring the same
      // request again changes nothing.
      getIgnoredRequests(context.world, user_id).add(requireRequest(context, user_search_id).user_search_id);
      return true;
    },
    approveAgreement: (_, { user_search_id }, context) => {
      const { user_id } = requireRequest(context, user_search_id);
      const requester = context.world.people.get(user_id);
      // Checked before `acceptRequest`, so a broker doesn't spend an offer on a requester who
      // can't be reached.
      if (!requester)
        throw localizedError(context, 'صاحب الطلب لم يعد موجودًا', 'This person no longer has an account');
      // Throws if the user isn't a subscribed, verified broker or has no offers left, so the
      // profile below is returned only after the request is accepted.
      acceptRequest(context, user_search_id);
      return getPublicProfile(requester);
    },
  },
  UserSearch: {
    // Places run from small to large, district before city. If neither is known, the title is just
    // the category's name.
    title: ({ category, city_id, district_id }, _, { language }) => {
      const categoryName = getCategoryName(category ?? 0, language);
      const place = formatPlaceNames([findDistrict(district_id), findCity(city_id)], language);
      if (!place) return categoryName;
      return language === 'ar' ? `${categoryName} في ${place}` : `${categoryName} in ${place}`;
    },
  },
};
