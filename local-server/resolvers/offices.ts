import type { Resolvers } from '@/contract/generated/server';
import { write } from '../chat/conversations';
import { SYSTEM_ID } from '../chat/parties';
import { type Context, localizedError, requireUser } from '../context';
import { findCategory } from '../market/categories';
import { getAdvertiserIds } from '../market/people';
import { findDistrict } from '../market/places';
import type { Person, StoredListing } from '../records';
import { memoizeById, type World } from '../world';

interface Membership {
  id: number;
  office: Person;
  person: Person;
  state: 'invited' | 'member' | 'leaving';
}

function createMemberships(world: World): Membership[] {
  const [office, member, invited] = [500000005, 500000006, 500000007].map((phone) =>
    world.findSampleAccount(phone),
  );
  if (!office || !member || !invited) throw new Error('The sample accounts of the office are missing');
  return [
    { id: 1, office, person: member, state: 'member' },
    { id: 2, office, person: invited, state: 'invited' },
  ];
}

function assignListings(world: World, person: Person, matches: (listing: StoredListing) => boolean) {
  for (const listing of world.listings.values()) {
    if (matches(listing)) Object.assign(listing, getAdvertiserIds(person));
  }
}

interface MemberArgs {
  sub_user_id: number;
}

function findMembership(context: Context, { sub_user_id }: MemberArgs) {
  const manager = requireUser(context);
  const membership = context.world
    .getOrCreate(createMemberships)
    .find(({ id, office, state }) => id === sub_user_id && office === manager && state !== 'invited');
  if (!membership)
    throw localizedError(context, 'هذا المستخدم ليس في مكتبك', "This user isn't in your office");
  return membership;
}

const createRemoval = (movesListings: boolean) => (_: unknown, args: MemberArgs, context: Context) => {
  const { world } = context;
  const manager = requireUser(context);
  const memberships = world.getOrCreate(createMemberships);
  const membership = findMembership(context, args);
  const { person } = membership;
  memberships.splice(memberships.indexOf(membership), 1);
  person.manager_id = 0;
  const owner = movesListings ? person : manager;
  assignListings(world, owner, ({ employee_user_id }) => employee_user_id === person.user_id);
  return true;
};

interface FavouriteDistrict {
  id: number;
  category_id: number;
  district_id: number;
}

const createFavourites = () => memoizeById((): FavouriteDistrict[] => []);
const getFavouriteDistricts = (context: Context) =>
  context.world.getOrCreate(createFavourites)(requireUser(context).user_id);

export const offices: Resolvers = {
  OfficeSubscriptionQueries: {
    getFavouriteDistricts: (_, __, context) =>
      getFavouriteDistricts(context).map(({ id, category_id, district_id }) => {
        const category = findCategory(category_id);
        const district = findDistrict(district_id);
        const names = { category_ar: category?.ar, category_en: category?.en };
        return {
          id,
          category_id,
          ...names,
          district_name: context.language === 'ar' ? district?.ar : district?.en,
        };
      }),
  },
  OfficeSubscriptionMutations: {
    setFavouriteDistrict: (_, entry, context) => {
      if (!findDistrict(entry.district_id) || !findCategory(entry.category_id)) {
        throw localizedError(context, 'الرجاء اختيار الفئة والحي', 'Please choose a category and a district');
      }
      const favourites = getFavouriteDistricts(context);
      const isKnown = (favourite: FavouriteDistrict) =>
        favourite.district_id === entry.district_id && favourite.category_id === entry.category_id;
      if (favourites.some(isKnown)) return true;
      favourites.push({ ...entry, id: Math.max(0, ...favourites.map(({ id }) => id)) + 1 });
      return true;
    },
    removeFavouriteDistrict: (_, { id }, context) => {
      const favourites = getFavouriteDistricts(context);
      const index = favourites.findIndex((favourite) => favourite.id === id);
      if (index < 0)
        throw localizedError(context, 'هذا الحي ليس في قائمتك', "This district isn't in your list");
      favourites.splice(index, 1);
      return true;
    },
    takeAction: (_, { sub_user_id, action }, context) => {
      const { world } = context;
      const user = requireUser(context);
      const memberships = world.getOrCreate(createMemberships);
      const invitation = memberships.find(
        ({ id, person, state }) => id === sub_user_id && person === user && state === 'invited',
      );
      if (!invitation) return false;
      if (action === 'reject') {
        memberships.splice(memberships.indexOf(invitation), 1);
        return true;
      }
      invitation.state = 'member';
      user.manager_id = invitation.office.user_id;
      assignListings(world, user, ({ user_id }) => user_id === user.user_id);
      return true;
    },
  },
  OfficeUserMutations: {
    updateLocation: (_, office_location, context) => {
      Object.assign(requireUser(context), { office_location });
      return true;
    },
    // Only sends a request: the manager must approve the removal.
    requestUserRemoval: (_, __, context) => {
      const user = requireUser(context);
      const membership = context.world
        .getOrCreate(createMemberships)
        .find(({ person, state }) => person === user && state !== 'invited');
      if (!membership) throw localizedError(context, 'لست موظفًا في مكتب', "You aren't a member of an office");
      membership.state = 'leaving';
      write(context.world, SYSTEM_ID, membership.office.user_id, {
        content: `طلب مغادرة المكتب من ${user.name}. #قبول-الانفصال`,
        attachment: { type: 'SUBSCRIPTION_REMOVE_USER', sub_user_id: membership.id },
      });
      return true;
    },
    remove: createRemoval(false),
    removeAndMoveListings: createRemoval(true),
  },
};
