import type { PrivateListingMutationsSubmitPrivateListingArgs, Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../context';
import { findCategory } from '../market/categories';
import { advertiserOf } from '../market/people';
import { seconds } from '../world';
import { privateCategories } from './info';

type Entry = PrivateListingMutationsSubmitPrivateListingArgs;

function requireVerified(context: Context) {
  const user = requireUser(context);
  if (!user.iam_verified)
    throw refuse(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
  return user;
}

function check(context: Context, { category, price, deed_id }: Entry) {
  requireVerified(context);
  const taken = privateCategories.find(({ id }) => id === category);
  if (!taken || !deed_id || (price ?? 0) < taken.starting_price) {
    throw refuse(context, 'بيانات الإعلان غير مكتملة', 'Complete the listing details');
  }
}

const privateOnes = ({ world }: Context) =>
  [...world.listings.values()].filter(({ private_listing }) => private_listing);

// The registry knows the property by its deed: here it is like another one of its category.
function keepListing(context: Context, { category, content, price }: Entry) {
  const { world } = context;
  const user = requireUser(context);
  const similar = privateOnes(context).find((listing) => listing.category === category);
  if (!similar) return;
  const id = world.takeListingId();
  world.listings.set(id, {
    ...similar,
    id,
    create_time: seconds(),
    refresh: seconds(),
    ...advertiserOf(user),
    user_type: user.user_type,
    price: price ?? similar.price,
    ...(content && { content }),
  });
}

export const privateListings: Resolvers = {
  PrivateListingQueries: {
    find: (_, __, context) => {
      requireVerified(context);
      const listings = context.world.readListings(privateOnes(context));
      return { listings, total: listings.length };
    },
    submitPrivateListingAgreement: (_, entry, context) => {
      check(context, entry);
      const category = findCategory(entry.category);
      const price = Number(entry.price).toLocaleString('en');
      return context.language === 'ar'
        ? `أقر بأنني مالك العقار (${category?.ar}) ذي الصك رقم ${entry.deed_id} أو وكيله، وأوافق على عرضه عرضًا خاصًا بسعر ${price} ريال.`
        : `I own the property (${category?.en}) with deed ${entry.deed_id}, or act for its owner, and I agree to offer it privately for ${price} SAR.`;
    },
  },
  PrivateListingMutations: {
    submitPrivateListing: (_, entry, context) => {
      check(context, entry);
      keepListing(context, entry);
      return context.language === 'ar'
        ? 'شكرًا لك. سنتواصل معك بعد مراجعة الإعلان.'
        : 'Thank you. We will contact you once the listing has been reviewed.';
    },
  },
};
