import type { Resolvers, UserSearch } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../../context';
import { findCategory, isGroupForSale } from '../../market/categories';
import { findCity, findDistrict, namesOf } from '../../market/places';
import type { StoredRequest } from '../../records';
import { polygonTest } from '../../search';
import { publicRecord } from '../users';
import { approve, describeQuota, ignored, requireBroker } from './offers';
import { addRequest, districtOf, requests, wantedOf } from './stored';

const MOST = 200;

function asOthersSeeIt(request: StoredRequest): UserSearch {
  const { user_search_id, create_time, location, category, description } = request;
  const district = districtOf(request);
  const place = { district_id: district?.id, city_id: district?.cityId };
  return { ...wantedOf(request), ...place, user_search_id, create_time, location, category, description };
}

function nameOf(category: number, language: Context['language']) {
  const known = findCategory(category);
  if (known) return known[language];
  const isSale = isGroupForSale(category);
  if (language === 'ar') return isSale ? 'عقار للبيع' : 'عقار للإيجار';
  return isSale ? 'Property for sale' : 'Property for rent';
}

function requireRequest(context: Context, id: number) {
  const request = requests(context.world).find(({ user_search_id }) => user_search_id === id);
  if (!request) throw refuse(context, 'الطلب غير موجود', 'Request not found');
  return request;
}

const own = (context: Context) => {
  const { user_id } = requireUser(context);
  return requests(context.world).filter((request) => request.user_id === user_id);
};

export const propertyRequests: Resolvers = {
  UserQueries: {
    listSearches: (_, __, context) =>
      own(context).map((request) => ({
        ...request,
        district_id: districtOf(request)?.id ?? null,
        where: JSON.stringify(request.where),
      })),
  },
  UserMutations: {
    createSearch: (_, { location, category, where, description }, context) => {
      const { user_id } = requireUser(context);
      const request = { user_id, location, category, where: where ?? null, description: description ?? '' };
      addRequest(context.world, request);
      return true;
    },
    deleteSearch: (_, { create_time }, context) => {
      const request = own(context).find((one) => one.create_time === create_time);
      if (!request) throw refuse(context, 'الطلب غير موجود', 'Request not found');
      const all = requests(context.world);
      all.splice(all.indexOf(request), 1);
      return true;
    },
  },
  UsersSearchesQueries: {
    findSearches: (_, { filter, polygon, offset, limit }, { world, user }) => {
      const corners = polygon?.flatMap((corner) => corner ?? []) ?? [];
      const isInside = corners.length ? polygonTest(corners) : () => true;
      const hidden = user && ignored(world, user.user_id);
      const fits = (request: StoredRequest) =>
        filter?.user_search_id
          ? request.user_search_id === filter.user_search_id
          : request.user_id !== user?.user_id &&
            !hidden?.has(request.user_search_id) &&
            (!filter?.category || request.category === filter.category) &&
            isInside(request);
      const found = requests(world).filter(fits);
      const from = offset ?? 0;
      return {
        searches: found.slice(from, from + (limit ?? MOST)).map(asOthersSeeIt),
        total: found.length,
      };
    },
    getDailyQuota: (_, __, context) => describeQuota(context),
    getAgreement: (_, { user_search_id }, context) => {
      requireBroker(context);
      requireRequest(context, user_search_id);
      return context.language === 'ar'
        ? `اتفاقية الطلب رقم ${user_search_id}: أتواصل مع صاحب الطلب بشأن طلبه فقط، ولا أشارك بياناته مع غيري، ولا تزيد عمولتي على النسبة النظامية.`
        : `Agreement for request ${user_search_id}: I contact the requester about this request only, share their details with nobody, and charge no more than the legal commission.`;
    },
  },
  UsersSearchesMutations: {
    ignoreSearch: (_, { user_search_id }, context) => {
      const { user_id } = requireBroker(context);
      ignored(context.world, user_id).add(requireRequest(context, user_search_id).user_search_id);
      return true;
    },
    approveAgreement: (_, { user_search_id }, context) => {
      const { user_id } = requireRequest(context, user_search_id);
      const requester = context.world.people.get(user_id);
      if (!requester)
        throw refuse(context, 'صاحب الطلب لم يعد موجودًا', 'This person no longer has an account');
      approve(context, user_search_id);
      return publicRecord(requester);
    },
  },
  UserSearch: {
    title: ({ category, city_id, district_id }, _, { language }) => {
      const wanted = nameOf(category ?? 0, language);
      const place = namesOf([findDistrict(district_id), findCity(city_id)], language);
      if (!place) return wanted;
      return language === 'ar' ? `${wanted} في ${place}` : `${wanted} in ${place}`;
    },
  },
};
