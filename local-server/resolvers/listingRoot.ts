import { randomUUID } from 'node:crypto';
import type { Attachment, Resolvers, TransactionType, UpdateListingInput } from '@/contract/generated/server';
import {
  type Context,
  getOwnListings,
  isPublished,
  localizedError,
  requireListing,
  requireOwnListing,
  requireUser,
} from '../context';
import { findCategory } from '../market/categories';
import { isLongTermRental } from '../market/listings';
import { getAdvertiserIds } from '../market/people';
import { cities, districts, findCity, findNearest } from '../market/places';
import type { StoredListing } from '../records';
import { sortListings } from '../search';
import { memoizeById, nowInSeconds, type World } from '../world';
import { createExternalAgreements } from './agreements/stored';
import { getBoostingOptions, getBoostingProgress, setBoostRunning } from './boosts';
import { getLatestCampaign, hasOpenCampaign } from './campaigns';
import { counterNames, getLastWeekStats, getListingCounters, incrementListingCounter } from './counters';
import { setAllWeekdayPrices } from './dailyRent/calendar';
import { createExtendedDetailsGetter } from './extendedDetails';
import { extractDeedAndRequestLicense } from './licensingRequests';
import { getSpaceFee, isSpaceFeePaid } from './spaceFees';
import { getDeedInfo } from './verification';

const PAGE_SIZE = 20;

const uniqueListingFee: TransactionType = {
  type_id: 30,
  name: 'رسوم الإعلان الفريد',
  value: 500,
  transaction_category: 'unique_listing',
  description: 'رسوم جعل الإعلان فريدًا',
};

// Saves the input in a listing. Most booleans are stored as 0 or 1.
function applyInput(listing: StoredListing, input: UpdateListingInput) {
  for (const [field, value] of Object.entries(input)) {
    const isSwitch = typeof value === 'boolean' && !['comments_enabled', 'show_parcel_info'].includes(field);
    Object.assign(listing, { [field]: isSwitch ? Number(value) : value });
  }
  const { location, area, price, imgs, videos } = listing;
  const district = findNearest(districts, location, 4);
  const city = findCity(district?.cityId) ?? findNearest(cities, location, 60);
  listing.city_id = city?.id ?? 0;
  listing.district_id = district?.id ?? 0;
  listing.direction_id = district?.directionId ?? 0;
  listing.has_img = imgs?.length ? 1 : 0;
  listing.has_video = videos?.length ? 1 : 0;
  if (!findCategory(listing.category)?.is_rent && area) listing.meter_price = Math.round(price / area);
  listing.last_update = nowInSeconds();
}

function checkInput(context: Context, { category, price, area }: UpdateListingInput) {
  if (category !== undefined && !findCategory(category ?? 0)) {
    throw localizedError(context, 'نوع العقار غير معروف', 'Category not found');
  }
  if (price === null || [price, area].some((value) => typeof value === 'number' && value <= 0)) {
    throw localizedError(
      context,
      'يجب أن يكون السعر والمساحة أكبر من صفر',
      'Price and area must be above zero',
    );
  }
}

export function createListing(context: Context, input: UpdateListingInput): StoredListing {
  const { world } = context;
  const user = requireUser(context);
  checkInput(context, input);
  const { category, location, price, area, ad_license_number } = input;
  if (!category || !location || !price) {
    throw localizedError(context, 'أكمل نوع العقار والموقع والسعر', 'Enter the category, location and price');
  }
  const now = nowInSeconds();
  const listing: StoredListing = {
    id: world.createListingId(),
    category,
    location,
    price,
    area: area ?? 0,
    create_time: now,
    last_update: now,
    refresh: now,
    status: 0,
    // A listing without an ad license is a marketing request for brokers. Daily rentals need no ad license.
    published: ad_license_number || category > 100 ? 1 : 0,
    premium: 0,
    special: 0,
    boosted: 0,
    city_id: 0,
    district_id: 0,
    ...getAdvertiserIds(user),
    user_type: user.user_type,
    verified: 0,
    comments_enabled: true,
    daily_rentable: category > 100 ? 1 : 0,
    biddable: 0,
    project_id: 0,
    imgs: [],
    videos: [],
    // Without these values, the listing would get generated sample data.
    content: '',
    virtual_tour_link: null,
    ad_license_number: null,
    plan_no: null,
    parcel_no: null,
  };
  applyInput(listing, input);
  world.listings.set(listing.id, listing);
  return requireListing(context, listing.id);
}

const createAttachments = () => memoizeById((): Attachment[] => []);
const getAttachments = (world: World, id: number) => world.getOrCreate(createAttachments)(id);

// An attachment's id starts with its listing's id.
function requireAttachment(context: Context, attachment_id: string) {
  const all = getAttachments(
    context.world,
    requireOwnListing(context, Number.parseInt(attachment_id, 10)).id,
  );
  const attachment = all.find((attachment) => attachment.attachment_id === attachment_id);
  if (!attachment) throw localizedError(context, 'الملاحظة غير موجودة', 'Note not found');
  return { all, attachment };
}

const attachmentUrl = ({ origin }: Context, { attachment_name, content }: Partial<Attachment>) =>
  attachment_name === 'image' ? `${origin}/s3/tarvik_attachments_bucket/${content}` : null;

function setStatus(context: Context, id: number, status: number) {
  requireOwnListing(context, id).status = status;
  // Read the listing again, because its notices depend on its status.
  return requireListing(context, id);
}

function setOwnBoostRunning(context: Context, id: number, isRunning: boolean) {
  const listing = requireOwnListing(context, id);
  if (!setBoostRunning(context.world, id, isRunning)) {
    throw localizedError(context, 'لم تتم ترقية هذا الإعلان', "This listing isn't promoted");
  }
  return listing;
}

export const listingRoot: Resolvers = {
  ListingQueries: {
    // A stored listing's `sov_campaign_id` is 0 unless its campaign is active. This query returns any
    // campaign.
    get: (_, { id }, context) => {
      const listing = requireListing(context, id ?? 0);
      return { ...listing, sov_campaign_id: getLatestCampaign(context.world, listing.id)?.id ?? 0 };
    },
    views: (_, { id }, { world }) => (world.listings.has(id) ? getListingCounters(world, id).views : 0),
    getListingExtendedDetails: (_, { id }, context) =>
      requireListing(context, id).has_extended_details
        ? createExtendedDetailsGetter(context.world)(id)
        : null,
    getFullDetails: (_, { id }, context) => {
      const listing = requireOwnListing(context, id);
      return {
        paid: isSpaceFeePaid(context.world, id) ? 1 : 0,
        alert: null,
        nextAction: null,
        advertiser_type: listing.advertiser_type,
        unique_listing: listing.unique_listing,
        verifyingStatus: { ownership: listing.verified, property: listing.verified },
        boostingProgress: getBoostingProgress(context.world, id),
        getDeedInfo: getDeedInfo(context.world, id),
        stats: getLastWeekStats(context.world, listing),
        // Closed listings have no fee.
        listing_space_fees: listing.status === 0 ? getSpaceFee(context.world, listing) : null,
      };
    },
    full_stats: (_, { id }, context) => {
      requireUser(context);
      const listing = requireListing(context, id);
      return {
        counters: getListingCounters(context.world, id),
        last_week_stats: getLastWeekStats(context.world, listing),
      };
    },
    getUniqueListingFee: (_, __, context) => {
      requireUser(context);
      return uniqueListingFee;
    },
    getMyUniqueListings: (_, __, context) => {
      const listings = getOwnListings(context.world, requireUser(context).user_id).filter(
        ({ unique_listing }) => unique_listing,
      );
      return { listings: context.world.readListings(listings), total: listings.length };
    },
    getMyListings: (_, { offset, type, published, sov_campaigned }, context) => {
      const fits = (flag: boolean | null | undefined, value: unknown) =>
        flag == null || flag === Boolean(value);
      const all = getOwnListings(context.world, requireUser(context).user_id).filter(
        (listing) =>
          ![1, 2, 10].includes(listing.status) &&
          fits(published, isPublished(listing)) &&
          fits(sov_campaigned, hasOpenCampaign(context.world, listing.id)),
      );
      const rent = all.filter(({ category }) => isLongTermRental(category) || category > 100);
      const sale = all.filter((listing) => !rent.includes(listing));
      const selected = type === 'for_rent' ? rent : type === 'for_sale' ? sale : all;
      return {
        total: selected.length,
        all_total: all.length,
        for_sale_total: sale.length,
        for_rent_total: rent.length,
        listings: context.world.readListings(sortListings(selected).slice(offset, offset + PAGE_SIZE)),
      };
    },
    getPhoneAsString: (_, { id, whatsapp }, context) => {
      // Guests get null. The client then asks them to sign in.
      if (!context.user) return null;
      const { user } = requireListing(context, id);
      if (!user?.phone) return null;
      return whatsapp ? `https://wa.me/966${user.phone}` : String(user.phone);
    },
    getAttachments: (_, { listing_id }, context) =>
      getAttachments(context.world, requireOwnListing(context, listing_id).id),
    boostingOptions: (_, __, context) => {
      requireUser(context);
      return getBoostingOptions(context);
    },
  },
  ListingMutations: {
    create: (_, { data }, context) => createListing(context, data ?? {}),
    update: (_, { id, data }, context) => {
      const listing = requireOwnListing(context, id);
      const { price } = listing;
      checkInput(context, data ?? {});
      applyInput(listing, data ?? {});
      if (listing.price !== price) setAllWeekdayPrices(context.world, listing);
      return listing;
    },
    refresh: (_, { id }, context) => {
      const time = nowInSeconds();
      return Object.assign(requireOwnListing(context, id), { refresh: time, last_update: time });
    },
    close: (_, { id }, context) => setStatus(context, id, 1),
    reOpen: (_, { id }, context) => setStatus(context, id, 0),
    increment: (_, { id, type }, { world }) => {
      const name = type && counterNames[type];
      const listing = world.listings.get(id);
      if (listing && name) incrementListingCounter(world, listing, name);
      return Boolean(listing);
    },
    upsertListingExtendedDetails: (_, { listing_id, listing_extended_details }, context) => {
      const listing = requireOwnListing(context, listing_id);
      const details = createExtendedDetailsGetter(context.world)(listing_id);
      const input = extractDeedAndRequestLicense(context, listing_id, listing_extended_details);
      listing.has_extended_details = 1;
      for (const [field, value] of Object.entries(input)) {
        Object.assign(details, { [field]: typeof value === 'boolean' ? Number(value) : value });
      }
      return details;
    },
    reportUniqueListing: (_, { listing_id, reported_listing_id }, context) => {
      requireOwnListing(context, listing_id);
      requireListing(context, reported_listing_id);
      return true;
    },
    addAttachment: (_, { attachment }, context) => {
      const { listing_id, attachment_name, content } = attachment;
      const listing = requireOwnListing(context, listing_id ?? 0);
      const added: Attachment = {
        attachment_id: `${listing.id}-${randomUUID()}`,
        attachment_name,
        content,
        url: attachmentUrl(context, { attachment_name, content }),
      };
      getAttachments(context.world, listing.id).push(added);
      return added;
    },
    updateAttachment: (_, { attachment_id, attachment: changes }, context) => {
      const { attachment } = requireAttachment(context, attachment_id);
      const { attachment_name, content } = { ...attachment, ...changes };
      const url = attachmentUrl(context, { attachment_name, content });
      return Object.assign(attachment, { attachment_name, content, url });
    },
    deleteAttachment: (_, { attachment_id }, context) => {
      const { all, attachment } = requireAttachment(context, attachment_id);
      all.splice(all.indexOf(attachment), 1);
      return true;
    },
    addDelegation: (_, { listing_id, ...delegation }, context) => {
      const listing = requireOwnListing(context, listing_id);
      context.world.getOrCreate(createExternalAgreements).set(listing.id, delegation);
      return listing;
    },
    addGroupHousing: (_, { listing_id, group_housing_license }, context) => {
      const license = Number(group_housing_license);
      if (!license) throw localizedError(context, 'رقم الرخصة غير صحيح', 'License not found');
      return Object.assign(requireOwnListing(context, listing_id), { gh_id: license % 1e9 });
    },
    pauseBoosted: (_, { id }, context) => setOwnBoostRunning(context, id, false),
    resumeBoosted: (_, { id }, context) => setOwnBoostRunning(context, id, true),
    logListingSpaceFeesActions: (_, { listing_id }, context) => {
      requireOwnListing(context, listing_id);
      return true;
    },
  },
};
