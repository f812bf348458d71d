/*
 * Serves user profiles, reviews, favorites, follows and blocks, along with the changes users make
 * to their own account. Most operations start with requireUser, and the mutations write straight
 * to the user object it returns, so a change needs no separate save. Follows, blocks and reviews
 * live outside that object, in stores that getOrCreate sets up per world and that are looked up by
 * user id. Queries about other people go through getPublicProfile, which limits the fields.
 */
import { randomInt } from 'node:crypto';
import type { Resolvers, Review } from '@/contract/generated/server';
import { createBlockedUsers } from '../chat/blocking';
import { countUnreadMessages } from '../chat/conversations';
import { type Context, getOwnListings, localizedError, requireListing, requireUser } from '../context';
import { createRandom } from '../random';
import type { Person } from '../records';
import { sortListings } from '../search';
import { createUploadUrl } from '../uploads';
import { memoizeById, nowInSeconds, type World } from '../world';
import { incrementListingCounter } from './counters';
import { addCallerAsClient } from './crm';

const PAGE_SIZE = 20;
/**
 * In seconds, to match nowInSeconds.
 */
const DAY = 86400;

const sampleReviews = [
  'تعامل راقٍ وسرعة في الرد.',
  'وصف العقار دقيق، شكرًا.',
  'المعلومات دقيقة والموعد في وقته.',
  'تعاون جيد لكن الرد يتأخر أحيانًا.',
  'خدمة ممتازة أنصح بها.',
];

// Reasons that reviewers can select with five stars.
const reviewReasons = ['professional', 'quality_ads', 'helpful'];

/**
 * Reviews are made on the first request for a user and then remembered, so paging through them
 * sees one stable list.
 */
const createReviews = (world: World) =>
  memoizeById((userId): Review[] => {
    // An unknown user or one without a rating has an average of 0 and therefore no reviews.
    const average = world.people.get(userId)?.review ?? 0;
    const random = createRandom(userId * 13);
    random.next();
    const count = average ? random.integer(3, 34) : 0;
    // Each rating is the difference between two rounded running totals, so the first n ratings add
    // up to the rounded average * n. An average of 4.5 gives 5, 4, 5, 4, with totals 5, 9, 14 and
    // 18.
    return Array.from({ length: count }, (_, index) => {
      // Each index has its own slot of days: 1 to 8 days ago, then 10 to 17, then 19 to 26. The
      // slots don't overlap, so the list is newest first without sorting.
      const create_time = nowInSeconds() - (index * 9 + random.integer(1, 8)) * DAY;
      // Choose ratings whose average matches the user's profile.
      const value = Math.round(average * (index + 1)) - Math.round(average * index);
      // There are far fewer than 100 reviews per user, so userId * 100 + index can't run into the
      // ids of the next user. For the reasons, index 1 selects "quality_ads,helpful" and index 2
      // only "helpful", provided that the rating is 5.
      return {
        review_id: userId * 100 + index,
        reviewer_id: 100001 + random.integer(10, 2500),
        content: random.pick(sampleReviews),
        value,
        create_time,
        reason: value === 5 ? reviewReasons.slice(index % 3, (index % 3) + 1 + (index % 2)).join(',') : '',
        last_update: create_time,
      };
    });
  });
export const getReviews = (world: World, userId: number) => world.getOrCreate(createReviews)(userId);

const createUserIdSets = () => memoizeById(() => new Set<number>());
// Creates a function that returns the ids of the users whom a user follows.
const createFollowedUsers = () => createUserIdSets();
/**
 * This set holds listing ids, despite the helper's name. It needs a creator function of its own,
 * because that function is all getOrCreate receives to tell one store from another; sharing one
 * would mix listings with followed users.
 */
const createFollowedListings = () => createUserIdSets();

/**
 * Throws for an unknown id, unlike the get query, which answers null.
 */
function requirePerson(context: Context, userId: number): Person {
  const person = context.world.people.get(userId);
  if (!person) throw localizedError(context, 'المستخدم غير موجود', 'User not found');
  return person;
}

/**
 * Builds the follow, unfollow, block and unblock mutations: create selects the store, and isMember
 * decides between adding and deleting. Since the store holds sets, repeating a call changes
 * nothing. The other user must exist even for a removal.
 */
function createMembershipMutation(create: typeof createFollowedUsers, isMember: boolean) {
  return (_: unknown, { user_id }: { user_id: number }, context: Context) => {
    const { user_id: ownId } = requireUser(context);
    requirePerson(context, user_id);
    const members = context.world.getOrCreate(create)(ownId);
    if (isMember) members.add(user_id);
    else members.delete(user_id);
    return true;
  };
}

const createMembershipQuery =
  (create: typeof createFollowedUsers) =>
  (_: unknown, { user_id }: { user_id: number }, context: Context) =>
    context.world.getOrCreate(create)(requireUser(context).user_id).has(user_id);

// Returns the fields of a user that other users may see.
export function getPublicProfile(person: Person) {
  // The fields are listed one by one so that a field added to Person stays hidden from others
  // until it is named here, both in the destructuring and in the returned object.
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

const listingResolvers = {
  listings: ({ user_id }: Owner, _: object, { world }: Context) => getOwnListings(world, user_id ?? 0).length,
  // The extra user_id comparison leaves out any listing that getOwnListings returns but that is
  // stored under another user.
  has_daily_rentable: ({ user_id }: Owner, _: object, { world }: Context) =>
    getOwnListings(world, user_id ?? 0).some(
      (listing) => listing.daily_rentable && listing.user_id === user_id,
    ),
};

export const users: Resolvers = {
  UserQueries: {
    // Without arguments this returns the caller's own record and requires a sign-in. If both
    // arguments are given, user_id takes precedence over phone.
    get: (_, { user_id, phone }, context) => {
      const { world, user } = context;
      if (!user_id && !phone) return requireUser(context);
      const person = user_id ? world.people.get(user_id) : world.findByPhone(phone ?? '');
      if (!person) return null;
      // The full record is for its owner only. The comparison is by object identity, so
      // context.user must be the very object stored in world.people.
      return person === user ? person : getPublicProfile(person);
    },
    reviews: (_, { user_id, offset }, { world }) => {
      const all = getReviews(world, user_id);
      return { reviews: all.slice(offset ?? 0, (offset ?? 0) + PAGE_SIZE), total: all.length };
    },
    getPhones: (_, { user_id }, context) => [String(requirePerson(context, user_id).phone)],
    followed: createMembershipQuery(createFollowedUsers),
    blocked: createMembershipQuery(createBlockedUsers),
    msgs: (_, __, context) => countUnreadMessages(context.world, requireUser(context).user_id),
    getFavIDs: (_, __, context) => requireUser(context).favs ?? [],
    // Favorites are appended as they are added, so a reversed copy puts the newest first without
    // disturbing the stored order. With 45 favorites, the returned offsets are "20", then "40",
    // then null. An offset that isn't a number starts from 0.
    getFavs: (_, { offset }, context) => {
      const newestFirst = [...(requireUser(context).favs ?? [])].reverse();
      const start = Number(offset ?? 0) || 0;
      const end = start + PAGE_SIZE;
      // The page is cut from the ids before missing listings are dropped. A page may therefore be
      // shorter than PAGE_SIZE, but the next offset remains correct.
      const page = newestFirst.slice(start, end).flatMap((id) => context.world.listings.get(id) ?? []);
      return {
        listings: context.world.readListings(page),
        offset: end < newestFirst.length ? String(end) : null,
      };
    },
    generateOTP: (_, __, context) => {
      requireUser(context);
      // The upper bound of randomInt is exclusive, so the code has six digits, from 100000 to
      // 999999.
      return String(randomInt(100000, 1000000));
    },
    expiredListings: (_, { from }, context) => {
      const { user_id } = requireUser(context);
      const ownListings = getOwnListings(context.world, user_id).filter(({ status }) =>
        [1, 2, 10].includes(status),
      );
      // Only this page is cut down; total below counts all the listings that passed the status
      // filter.
      const sorted = sortListings(ownListings).slice(from ?? 0, (from ?? 0) + PAGE_SIZE);
      return {
        listings: context.world.readListings(sorted),
        featured: [],
        services: [],
        total: ownListings.length,
      };
    },
    getVideoAccess: (_, { fileName }, { origin }) =>
      // The client requests a size ("a.mp4/a.mp4_720x1280.mp4"), but this server has one size per video.
      fileName ? `${origin}/videos/${encodeURIComponent(fileName.split('/')[0] ?? '')}` : null,
    shareUniqueListingOwnerLink: (_, { listing_id, owner_phone }, context) => {
      requireUser(context);
      requireListing(context, listing_id);
      return owner_phone ? 'sent' : `${context.origin}/site/approve-listing/${listing_id}`;
    },
    getUploadObjectSignedUrl: (_, { folder, file_extension }, context) => {
      requireUser(context);
      return createUploadUrl(context.world, context.origin, folder, file_extension);
    },
  },
  UserMutations: {
    update: (_, { data }, context) => Object.assign(requireUser(context), data),
    verifyOffice: (_, __, context) => Object.assign(requireUser(context), { type: 1 }),
    follow: createMembershipMutation(createFollowedUsers, true),
    unFollow: createMembershipMutation(createFollowedUsers, false),
    block: createMembershipMutation(createBlockedUsers, true),
    unBlock: createMembershipMutation(createBlockedUsers, false),
    updateLocation: (_, __, context) => Object.assign(requireUser(context), { last_seen: nowInSeconds() }),
    createFav: (_, { fav }, context) => {
      const user = requireUser(context);
      const listing = requireListing(context, fav);
      // Must come before the counter is raised, so that adding the same favorite twice counts
      // once.
      if (user.favs?.includes(fav)) return user;
      incrementListingCounter(context.world, listing, 'favorited');
      user.favs = [...(user.favs ?? []), fav];
      return user;
    },
    deleteFav: (_, { fav }, context) => {
      const user = requireUser(context);
      // The listing isn't looked up, so a favorite can be removed even after its listing is gone.
      user.favs = (user.favs ?? []).filter((id) => id !== fav);
      return user;
    },
    addREGAUserId: (_, { rega_user_id }, context) => {
      requireUser(context);
      if (!/^\d+$/.test(rega_user_id)) {
        throw localizedError(context, 'رقم الرخصة غير صحيح', 'Enter a valid license number');
      }
      return true;
    },
    verifyBMLLicense: (_, { url }, context) => {
      const user = requireUser(context);
      // The number must be the last run of digits in the URL and have at least six: a path ending
      // in "/7/1234567.html" yields 1234567, while "/1234567/p2" fails because another digit
      // follows.
      const [, number] = /^https?:\/\/.*?(\d{6,})\D*$/.exec(url) ?? [];
      if (!number) return 'invalid_license';
      // Compares with the caller's own license only and leaves the saved URL as it is.
      if (user.bml_license_number === number) return 'license_exists';
      Object.assign(user, { bml_license_number: number, bml_url: url });
      return 'license_verified';
    },
    addSelfCRM: (_, { id }, context) => {
      addCallerAsClient(context.world, requireUser(context), requireListing(context, id));
      return true;
    },
    followSimilarListings: (_, { listing_id }, context) => {
      const { user_id } = requireUser(context);
      context.world.getOrCreate(createFollowedListings)(user_id).add(requireListing(context, listing_id).id);
      return true;
    },
    // Returns false if the listing wasn't followed. Unlike following, this also works for a
    // listing that no longer exists.
    unfollowSimilarListings: (_, { listing_id }, context) =>
      context.world.getOrCreate(createFollowedListings)(requireUser(context).user_id).delete(listing_id),
  },
  AuthUserField: listingResolvers,
  User: {
    ...listingResolvers,
    // Users with a license get a link to a page that shows the license.
    bml_url: ({ bml_url, bml_license_number }, _, { origin }) =>
      bml_url ?? (bml_license_number ? `${origin}/site/licenses/${bml_license_number}` : null),
  },
};
