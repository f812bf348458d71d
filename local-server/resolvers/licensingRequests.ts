import type {
  LicensingRequest,
  LicensingRequestOwnerTypes,
  ListingExtendedDetailsInput,
  Resolvers,
} from '@/contract/generated/server';
import { type Context, isOwnListing, localizedError, requireUser } from '../context';
import { createDeeds } from '../market/deeds';
import { licensingPages } from '../market/licensingPages';
import type { World } from '../world';
import { isSpaceFeeDue, setSpaceFeeDue } from './spaceFees';

const FIRST_ID = 3001;

const getImageUrl = (origin: string) => `${origin}/images/tower-3.jpg`;

// Creates the sample owner's license request. The fee is paid, and the next step is on the website.
function createRequests(world: World): LicensingRequest[] {
  const owner = world.findSampleAccount(500000002);
  const listing = [...world.listings.values()].find(
    ({ user_id, status }) => user_id === owner?.user_id && status === 0,
  );
  return listing ? [{ id: FIRST_ID, listing_id: listing.id, status: 'paid' }] : [];
}

interface DeedData {
  rega_deed_id?: string | null;
  rega_deed_owner_id?: string | null;
  rega_deed_owner_type?: LicensingRequestOwnerTypes | null;
  rega_contract_approver_id?: string | null;
  rega_contract_approver_poa?: string | null;
  rega_contract_approver_birth_date?: string | null;
}

const isRegisteredDeed = (world: World, data: DeedData) =>
  world
    .getOrCreate(createDeeds)
    .some(
      ({ number, ownerType, ownerId, agent, birthDate }) =>
        number === data.rega_deed_id &&
        ownerType === data.rega_deed_owner_type &&
        ownerId === data.rega_deed_owner_id &&
        birthDate === data.rega_contract_approver_birth_date &&
        agent?.id === (data.rega_contract_approver_id ?? undefined) &&
        agent?.poa === (data.rega_contract_approver_poa ?? undefined),
    );

/**
 * Requests an ad license if the details contain a deed, and makes the license fee due. Returns the details
 * without the deed's data, which isn't saved with the listing.
 */
export function extractDeedAndRequestLicense(
  context: Context,
  listing_id: number,
  input: ListingExtendedDetailsInput,
) {
  const {
    rega_deed_id,
    rega_deed_owner_id,
    rega_deed_owner_type,
    rega_contract_approver_id,
    rega_contract_approver_poa,
    rega_contract_approver_birth_date,
    rega_contract_approver_phone_number: _,
    ...details
  } = input;
  if (!rega_deed_id) return details;
  if (!isRegisteredDeed(context.world, input)) {
    throw localizedError(context, 'بيانات الصك غير مطابقة', "The deed details don't match the land registry");
  }
  const requests = context.world.getOrCreate(createRequests);
  if (!requests.some((request) => request.listing_id === listing_id)) {
    requests.unshift({ id: FIRST_ID + requests.length, listing_id, status: 'paid' });
    setSpaceFeeDue(context.world, listing_id);
  }
  return details;
}

export const licensingRequests: Resolvers = {
  Configurations: {
    licensing_by_tarvik_ar: (_, __, { origin }) => ({ ...licensingPages.ar, image: getImageUrl(origin) }),
    licensing_by_tarvik_en: (_, __, { origin }) => ({ ...licensingPages.en, image: getImageUrl(origin) }),
  },
  LicensingRequestsQueries: {
    validateLicensingRequestInfo: (_, data, context) => {
      requireUser(context);
      if (isRegisteredDeed(context.world, data)) {
        const { rega_contract_approver_birth_date } = data;
        return { status: true, message: null, rega_contract_approver_birth_date };
      }
      const message =
        context.language === 'ar'
          ? 'بيانات الصك غير مطابقة'
          : "The deed details don't match the land registry";
      return { status: false, message, rega_contract_approver_birth_date: null };
    },
    getLicensingRequests: (_, { statuses }, context) => {
      const { user_id } = requireUser(context);
      const { world } = context;
      const requests = world.getOrCreate(createRequests).filter(({ listing_id, status }) => {
        const listing = world.listings.get(listing_id);
        const isRequested = listing && isOwnListing(listing, user_id) && statuses.includes(status);
        // A request appears once the fee is paid, and disappears when the listing is closed.
        return isRequested && listing.status === 0 && !isSpaceFeeDue(world, listing_id);
      });
      return { licensing_requests: requests, total: requests.length };
    },
  },
};
