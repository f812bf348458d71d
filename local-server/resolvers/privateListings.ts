/*
 * Lets verified users browse private listings and submit their own. A submission has two steps
 * that share one check: the agreement query returns the text to accept, and the mutation stores
 * the listing. A new listing is a copy of an existing private one in the same category, with the
 * advertiser, times and price replaced. It goes into the world's listings, where the next `find`
 * picks it up.
 */
import type { PrivateListingMutationsSubmitPrivateListingArgs, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../context';
import { findCategory } from '../market/categories';
import { getAdvertiserIds } from '../market/people';
import { nowInSeconds } from '../world';
import { privateListingCategories } from './info';

type Entry = PrivateListingMutationsSubmitPrivateListingArgs;

/**
 * Fails for guests through `requireUser`, then for users who haven't verified their identity.
 * Returns the user, so a caller gets the check and the account in one step.
 */
function requireVerified(context: Context) {
  const user = requireUser(context);
  if (!user.iam_verified)
    throw localizedError(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
  return user;
}

/**
 * Throws unless the category is one of `privateListingCategories`, a deed number is given and the
 * price reaches that category's starting price. A price equal to the starting price passes, and a
 * missing price counts as 0.
 */
function requireCompleteEntry(context: Context, { category, price, deed_id }: Entry) {
  requireVerified(context);
  const allowedCategory = privateListingCategories.find(({ id }) => id === category);
  if (!allowedCategory || !deed_id || (price ?? 0) < allowedCategory.starting_price) {
    throw localizedError(context, 'بيانات الإعلان غير مكتملة', 'Complete the listing details');
  }
}

const getPrivateListings = ({ world }: Context) =>
  [...world.listings.values()].filter(({ private_listing }) => private_listing);

// Copies a similar private listing, because this server has no data about the deed's property.
function addPrivateListing(context: Context, { category, content, price }: Entry) {
  const { world } = context;
  const user = requireUser(context);
  // A Map keeps insertion order, so the earliest private listing in the category stays the
  // template even after copies of it are added.
  const similar = getPrivateListings(context).find((listing) => listing.category === category);
  if (!similar) return;
  const id = world.createListingId();
  // The order of the spreads matters: the copied listing comes first, so the fields after it win.
  // Fields that aren't named here keep the template's values, and empty content keeps the
  // template's text.
  world.listings.set(id, {
    ...similar,
    id,
    create_time: nowInSeconds(),
    refresh: nowInSeconds(),
    ...getAdvertiserIds(user),
    user_type: user.user_type,
    price: price ?? similar.price,
    ...(content && { content }),
  });
}

export const privateListings: Resolvers = {
  PrivateListingQueries: {
    // Returns the private listings of all advertisers, not just those of the current user.
    find: (_, __, context) => {
      requireVerified(context);
      const listings = context.world.readListings(getPrivateListings(context));
      return { listings, total: listings.length };
    },
    // Runs the same check as the submission, so nobody is shown an agreement for an entry that
    // would then be refused. Stores nothing. A price of 1500000 appears as 1,500,000.
    submitPrivateListingAgreement: (_, entry, context) => {
      requireCompleteEntry(context, entry);
      const category = findCategory(entry.category);
      const price = Number(entry.price).toLocaleString('en');
      return context.language === 'ar'
        ? `أقر بأنني مالك العقار (${category?.ar}) ذي الصك رقم ${entry.deed_id} أو وكيله، وأوافق على عرضه عرضًا خاصًا بسعر ${price} ريال.`
        : `I own the property (${category?.en}) with deed ${entry.deed_id}, or act for its owner, and I agree to offer it privately for ${price} SAR.`;
    },
  },
  PrivateListingMutations: {
    // The check has to run first, because `addPrivateListing` doesn't validate the category, deed
    // or price.
    submitPrivateListing: (_, entry, context) => {
      requireCompleteEntry(context, entry);
      addPrivateListing(context, entry);
      return context.language === 'ar'
        ? 'شكرًا لك. سنتواصل معك بعد مراجعة الإعلان.'
        : 'Thank you. We will contact you once the listing has been reviewed.';
    },
  },
};
