/*
 * Answers queries about users and changes their records: profiles, reviews, followed and blocked
 * people, favourites, expired listings and licences. Most resolvers start with requireUser, which
 * supplies the signed-in record that they read or change in place. Membership sets and generated
 * reviews are kept in the world, by the function that creates them and then by user id. Whoever
 * looks up another person gets a reduced copy of the record.
 */
import { randomInt } from 'node:crypto';
import type { Resolvers, Review } from '@/contract/generated/server';
import { countAllUnread } from '../chat/conversations';
import { createBlocked } from '../chat/refuseTalk';
import { type Context, ownListings, refuse, requireListing, requireUser } from '../context';
import { createRandom } from '../random';
import type { Person } from '../records';
import { sortListings } from '../search';
import { signUpload } from '../uploads';
import { lazily, seconds, type World } from '../world';
import { count } from './counters';
import { addCaller } from './crm';

/**
 * Shared by reviews, favourites and expired listings, which are cut into pages of this size.
 */
const PAGE = 20;
/**
 * In seconds, to match the creation times.
 */
const DAY = 86400;

const praise = [
  'تعامل راقٍ وسرعة في الرد.',
  'وصف العقار دقيق، شكرًا.',
  'المعلومات دقيقة والموعد في وقته.',
  'تعاون جيد لكن الرد يتأخر أحيانًا.',
  'خدمة ممتازة أنصح بها.',
];

// What a reviewer can tick beside five stars.
const merits = ['professional', 'quality_ads', 'helpful'];

/**
 * Ratings are differences between rounded running totals, so they add up to the rounded average
 * times the count. An average of 4.5 gives 5, 4, 5, 4. The draws depend on their order: adding one
 * changes the reviews that follow. A person without an average has no reviews.
 */
const createReviews = (world: World) =>
  lazily((userId): Review[] => {
    const average = world.people.get(userId)?.review ?? 0;
    const random = createRandom(userId * 13);
    random.next();
    const count = average ? random.whole(3, 34) : 0;
    return Array.from({ length: count }, (_, index) => {
      // Each review starts nine days further back, and the drawn part is less than nine, so the
      // list comes out newest first without sorting: 1 to 8 days ago, then 10 to 17.
      const create_time = seconds() - (index * 9 + random.whole(1, 8)) * DAY;
      // Their mean stands beside the name.
      const value = Math.round(average * (index + 1)) - Math.round(average * index);
      // Only five stars carry a reason, with one merit for an even index and up to two for an odd
      // one. Index 1 gives "quality_ads,helpful", while index 5 starts at the last merit and has
      // just "helpful".
      return {
        review_id: userId * 100 + index,
        reviewer_id: 100001 + random.whole(10, 2500),
        content: random.pick(praise),
        value,
        create_time,
        reason: value === 5 ? merits.slice(index % 3, (index % 3) + 1 + (index % 2)).join(',') : '',
        last_update: create_time,
      };
    });
  });
export const reviews = (world: World, userId: number) => world.keep(createReviews)(userId);

const createSets = () => lazily(() => new Set<number>());
// One set of ids for each user.
const createFollowed = () => createSets();
/**
 * A function of its own, though it does the same as the one above: the function is all that tells
 * the world which kind of set is meant. Passing one function for both would mix followed people
 * with listings.
 */
const createSimilar = () => createSets();

function requirePerson(context: Context, userId: number): Person {
  const person = context.world.people.get(userId);
  if (!person) throw refuse(context, 'المستخدم غير موجود', 'User not found');
  return person;
}

/**
 * Makes the resolver for adding or for removing. The set belongs to the signed-in user and holds
 * the ids of the others. Repeating a change has no further effect and still answers true.
 */
function change(create: typeof createFollowed, isMember: boolean) {
  return (_: unknown, { user_id }: { user_id: number }, context: Context) => {
    const { user_id: own } = requireUser(context);
    requirePerson(context, user_id);
    const members = context.world.keep(create)(own);
    if (isMember) members.add(user_id);
    else members.delete(user_id);
    return true;
  };
}

/**
 * Unlike a change, this does not check that the person exists: an unknown id is simply not in the
 * set.
 */
const isIn =
  (create: typeof createFollowed) =>
  (_: unknown, { user_id }: { user_id: number }, context: Context) =>
    context.world.keep(create)(requireUser(context).user_id).has(user_id);

// What another user may see of a record.
export function publicRecord(person: Person) {
  // The fields are named one by one, so a field added to Person stays out of public answers until
  // it is listed here, both in the destructuring and in the returned object.
  const { user_id, phone, name, img, about, create_time, verified, status, ability, type, paid, fee } =
    person;
  const { role, ae, pe, le, ue, user_type, favs, review, crm, last_seen } = person;
  const { bml_license_number, bml_url, iam_verified } = person;
  return {
    ...{ user_id, phone, name, img, about, create_time, verified, status, ability, type, paid, fee },
    ...{ role, ae, pe, le, ue, user_type, favs, review, crm, last_seen },
    ...{ bml_license_number, bml_url, iam_verified },
  };
}

interface Owner {
  user_id?: number | null;
}

const ofListings = {
  listings: ({ user_id }: Owner, _: object, { world }: Context) => ownListings(world, user_id ?? 0).length,
  // The id is compared once more, so a listing that ownListings returns under another user's id
  // adds to the count above but not to this flag.
  has_daily_rentable: ({ user_id }: Owner, _: object, { world }: Context) =>
    ownListings(world, user_id ?? 0).some((one) => one.daily_rentable && one.user_id === user_id),
};

export const users: Resolvers = {
  UserQueries: {
    get: (_, { user_id, phone }, context) => {
      const { world, user } = context;
      // Without arguments the query means the signed-in user, and is refused if there is none. If
      // both are given, the id wins over the phone.
      if (!user_id && !phone) return requireUser(context);
      const person = user_id ? world.people.get(user_id) : world.findByPhone(phone ?? '');
      if (!person) return null;
      // Compares the objects themselves, so it relies on the context holding the same object as
      // the world. A copy would get only the public fields.
      return person === user ? person : publicRecord(person);
    },
    reviews: (_, { user_id, offset }, { world }) => {
      const all = reviews(world, user_id);
      return { reviews: all.slice(offset ?? 0, (offset ?? 0) + PAGE), total: all.length };
    },
    getPhones: (_, { user_id }, context) => [String(requirePerson(context, user_id).phone)],
    followed: isIn(createFollowed),
    blocked: isIn(createBlocked),
    msgs: (_, __, context) => countAllUnread(context.world, requireUser(context).user_id),
    getFavIDs: (_, __, context) => requireUser(context).favs ?? [],
    getFavs: (_, { offset }, context) => {
      // New favourites are appended, so the newest stand last. The spread makes a copy, because
      // reverse would otherwise turn round the stored list.
      const newestFirst = [...(requireUser(context).favs ?? [])].reverse();
      const start = Number(offset ?? 0) || 0;
      const end = start + PAGE;
      // Ids whose listing is gone are dropped after the cut, so a page can be shorter than 20
      // while the offset still counts ids. With 45 favourites the offsets run "20", "40", then
      // null.
      const page = newestFirst.slice(start, end).flatMap((id) => context.world.listings.get(id) ?? []);
      return {
        listings: context.world.readListings(page),
        offset: end < newestFirst.length ? String(end) : null,
      };
    },
    generateOTP: (_, __, context) => {
      requireUser(context);
      // The upper end is exclusive, so the code has six digits, from 100000 to 999999.
      return String(randomInt(100000, 1000000));
    },
    expiredListings: (_, { from }, context) => {
      const { user_id } = requireUser(context);
      const own = ownListings(context.world, user_id).filter(({ status }) => [1, 2, 10].includes(status));
      const sorted = sortListings(own).slice(from ?? 0, (from ?? 0) + PAGE);
      // The total counts the expired listings before the page is cut, so the client can tell
      // whether more follow.
      return { listings: context.world.readListings(sorted), featured: [], services: [], total: own.length };
    },
    getVideoAccess: (_, { fileName }, { origin }) =>
      // Asked for by size ("a.mp4/a.mp4_720x1280.mp4"); here each video has one.
      fileName ? `${origin}/videos/${encodeURIComponent(fileName.split('/')[0] ?? '')}` : null,
    shareUniqueListingOwnerLink: (_, { listing_id, owner_phone }, context) => {
      requireUser(context);
      requireListing(context, listing_id);
      return owner_phone ? 'sent' : `${context.origin}/site/approve-listing/${listing_id}`;
    },
    getUploadObjectSignedUrl: (_, { folder, file_extension }, context) => {
      requireUser(context);
      return signUpload(context.world, context.origin, folder, file_extension);
    },
  },
  UserMutations: {
    update: (_, { data }, context) => Object.assign(requireUser(context), data),
    verifyOffice: (_, __, context) => Object.assign(requireUser(context), { type: 1 }),
    follow: change(createFollowed, true),
    unFollow: change(createFollowed, false),
    block: change(createBlocked, true),
    unBlock: change(createBlocked, false),
    updateLocation: (_, __, context) => Object.assign(requireUser(context), { last_seen: seconds() }),
    createFav: (_, { fav }, context) => {
      const user = requireUser(context);
      const listing = requireListing(context, fav);
      // Returns before counting, so that asking twice raises the listing's counter once. Removing
      // a favourite does not lower it.
      if (user.favs?.includes(fav)) return user;
      count(context.world, listing, 'favorited');
      user.favs = [...(user.favs ?? []), fav];
      return user;
    },
    deleteFav: (_, { fav }, context) => {
      const user = requireUser(context);
      user.favs = (user.favs ?? []).filter((id) => id !== fav);
      return user;
    },
    addREGAUserId: (_, { rega_user_id }, context) => {
      requireUser(context);
      if (!/^\d+$/.test(rega_user_id)) {
        throw refuse(context, 'رقم الرخصة غير صحيح', 'Enter a valid license number');
      }
      return true;
    },
    verifyBMLLicense: (_, { url }, context) => {
      const user = requireUser(context);
      // Takes the last run of digits in the address, which must have at least six: "/view/1234567"
      // gives 1234567, but "/view/1234567/12" gives nothing. The outcome is told by a returned
      // word, not by an error.
      const [, number] = /^https?:\/\/.*?(\d{6,})\D*$/.exec(url) ?? [];
      if (!number) return 'invalid_license';
      if (user.bml_license_number === number) return 'license_exists';
      Object.assign(user, { bml_license_number: number, bml_url: url });
      return 'license_verified';
    },
    addSelfCRM: (_, { id }, context) => {
      addCaller(context.world, requireUser(context), requireListing(context, id));
      return true;
    },
    followSimilarListings: (_, { listing_id }, context) => {
      const { user_id } = requireUser(context);
      // An unknown listing is refused before anything is added to the set.
      context.world.keep(createSimilar)(user_id).add(requireListing(context, listing_id).id);
      return true;
    },
    // Answers whether the listing was in the set, so a second call gives false.
    unfollowSimilarListings: (_, { listing_id }, context) =>
      context.world.keep(createSimilar)(requireUser(context).user_id).delete(listing_id),
  },
  AuthUserField: ofListings,
  User: {
    ...ofListings,
    // Everybody with a licence has a page that shows it.
    bml_url: ({ bml_url, bml_license_number }, _, { origin }) =>
      bml_url ?? (bml_license_number ? `${origin}/site/licenses/${bml_license_number}` : null),
  },
};
