import { GraphQLError } from 'graphql';
import type { Person, StoredListing } from './records';
import type { World } from './world';

export interface Context {
  world: World;
  /** The signed-in user, or undefined for a guest. */
  user: Person | undefined;
  token: string | undefined;
  language: 'ar' | 'en';
  /** This server's origin as the client sees it, e.g. `http://localhost:8080`. */
  origin: string;
}

export function localizedError(context: Pick<Context, 'language'>, ar: string, en: string) {
  return new GraphQLError(context.language === 'ar' ? ar : en);
}

export function requireUser(context: Context): Person {
  if (!context.user) throw localizedError(context, 'الرجاء تسجيل الدخول أولًا', 'Please sign in first');
  return context.user;
}

export function requireListing(context: Context, id: number): StoredListing {
  const listing = context.world.readListing(id);
  if (!listing) throw localizedError(context, 'الإعلان غير موجود', 'Listing not found');
  return listing;
}

/** Checks whether the user owns a listing, or manages it for an office. */
export const isOwnListing = ({ user_id, employee_user_id }: StoredListing, userId: number) =>
  user_id === userId || employee_user_id === userId;

export const getOwnListings = ({ listings }: World, userId: number) =>
  [...listings.values()].filter((listing) => isOwnListing(listing, userId));

export function requireOwnListing(context: Context, id: number): StoredListing {
  const user = requireUser(context);
  const listing = requireListing(context, id);
  if (!isOwnListing(listing, user.user_id)) {
    throw localizedError(context, 'هذا الإعلان ليس لك', "This isn't your listing");
  }
  return listing;
}

export const isPublished = ({ status, published }: StoredListing) => status === 0 && published === 1;

/** Returns the user's listing, or throws if it isn't published. Only published listings can be promoted. */
export function requireOwnPublishedListing(context: Context, id: number): StoredListing {
  const listing = requireOwnListing(context, id);
  if (!isPublished(listing))
    throw localizedError(context, 'الإعلان غير منشور', "This listing isn't published");
  return listing;
}
