import type { RegaListingNhcApiParamsInput, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireOwnListing, requireUser } from '../context';
import { createLicenses, getAdvertiserId, type License, toRegaListing } from '../market/licenses';
import { createListing } from './listingRoot';

const CLOSED = 1;
const LICENSE_EXPIRED = 10;

const createExpiredError = (context: Context) =>
  localizedError(context, 'انتهى ترخيص الإعلان', 'This ad license has expired');

function requireUnusedLicense(context: Context, number: string) {
  for (const { ad_license_number, status, id } of context.world.listings.values()) {
    if (ad_license_number !== number || status === CLOSED) continue;
    if (status === LICENSE_EXPIRED) throw createExpiredError(context);
    throw localizedError(
      context,
      `الترخيص مستخدم في الإعلان رقم ${id}`,
      `This license belongs to listing ${id} already`,
    );
  }
}

/** Returns the ad license, or throws if the advertiser can't publish a listing with it. */
function requireLicense(context: Context, params: RegaListingNhcApiParamsInput): License {
  requireUser(context);
  const enteredNumber = params.ad_license_number.trim();
  requireUnusedLicense(context, enteredNumber);
  const license = context.world.getOrCreate(createLicenses).find(({ number }) => number === enteredNumber);
  if (!license) {
    throw localizedError(context, 'لا يوجد ترخيص إعلان بهذا الرقم', 'No ad license found with this number');
  }
  if (getAdvertiserId(license) !== params.advertiser_id.trim()) {
    throw localizedError(context, 'ترخيص الإعلان لمعلن آخر', 'This ad license belongs to another advertiser');
  }
  if (license.state === 'expired') throw createExpiredError(context);
  if (license.state === 'withdrawn') {
    const help = `${context.origin}/site/help/unpublished-listings`;
    throw localizedError(
      context,
      `أوقفت الهيئة العامة للعقار هذا الإعلان. للتفاصيل: ${help}`,
      `The Real Estate General Authority has stopped this ad. Read more: ${help}`,
    );
  }
  return license;
}

const isGiven = ([, value]: [string, unknown]) => value !== null && value !== undefined;

export const licenses: Resolvers = {
  RegaListingMutations: {
    registerAdFromRega: (_, { data }, context) => {
      const license = requireLicense(context, data);
      license.registeredBy = context.user?.user_id;
      return toRegaListing(license);
    },
  },
  ListingMutations: {
    createFromNhc: (_, { data, nhc_input }, context) => {
      const { number, property } = requireLicense(context, nhc_input);
      const { area, price, beds, age, street_width, location } = property;
      return createListing(context, {
        ...{ area, price, beds, age, street_width, location },
        ...Object.fromEntries(Object.entries(data).filter(isGiven)),
        category: property.category,
        ad_license_number: number,
      });
    },
    replicateNhcListing: (_, { listing_id, nhc_input }, context) => {
      const closed = requireOwnListing(context, listing_id);
      if (closed.status !== LICENSE_EXPIRED) {
        throw localizedError(
          context,
          'ترخيص هذا الإعلان ما زال ساريًا',
          "This listing's license has not expired",
        );
      }
      const { number } = requireLicense(context, nhc_input);
      const { category, location, price, area } = closed;
      const copy = createListing(context, { category, location, price, area });
      const { id, uri, status, alert_box, create_time, refresh, last_update } = copy;
      const fresh = { id, uri, status, alert_box, create_time, refresh, last_update };
      Object.assign(copy, structuredClone(closed), fresh, { ad_license_number: number });
      closed.status = CLOSED;
      return copy;
    },
  },
};
