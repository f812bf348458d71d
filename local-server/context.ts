import { GraphQLError } from 'graphql';
import type { Person, StoredListing } from './records';
import type { World } from './world';

export interface Context {
  world: World;
  /** Who asks: nobody on the open endpoint without a token. */
  user: Person | undefined;
  token: string | undefined;
  language: 'ar' | 'en';
  /** The address that the client knows this server by. */
  origin: string;
}

export function refuse(context: Pick<Context, 'language'>, ar: string, en: string) {
  return new GraphQLError(context.language === 'ar' ? ar : en);
}

export function requireUser(context: Context): Person {
  if (!context.user) throw refuse(context, 'الرجاء تسجيل الدخول أولًا', 'Please sign in first');
  return context.user;
}

export function requireListing(context: Context, id: number): StoredListing {
  const listing = context.world.readListing(id);
  if (!listing) throw refuse(context, 'الإعلان غير موجود', 'Listing not found');
  return listing;
}

/** A member of an office has the listings that the member looks after there. */
export const isOwn = ({ user_id, employee_user_id }: StoredListing, userId: number) =>
  user_id === userId || employee_user_id === userId;

export const ownListings = ({ listings }: World, userId: number) =>
  [...listings.values()].filter((listing) => isOwn(listing, userId));

export function requireOwnListing(context: Context, id: number): StoredListing {
  const user = requireUser(context);
  const listing = requireListing(context, id);
  if (!isOwn(listing, user.user_id)) {
    throw refuse(context, 'هذا الإعلان ليس لك', "This isn't your listing");
  }
  return listing;
}

export const isInSight = ({ status, published }: StoredListing) => status === 0 && published === 1;

/** What makes a listing seen is sold only where it can be seen. */
export function requireOwnListingInSight(context: Context, id: number): StoredListing {
  const listing = requireOwnListing(context, id);
  if (!isInSight(listing)) throw refuse(context, 'الإعلان غير منشور', "This listing isn't published");
  return listing;
}
