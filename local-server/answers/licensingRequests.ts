/*
 * Takes the deed details that come with a listing, checks them against the known deeds and records
 * a licensing request. Two entry points share the check: the query only reports the outcome, while
 * `takeDeed` refuses a mismatch and otherwise stores the request and asks for the fee. The stored
 * requests and the fee together decide what an owner sees, as a request stays hidden while its fee
 * is owed.
 */
import type {
  LicensingRequest,
  LicensingRequestOwnerTypes,
  ListingExtendedDetailsInput,
  Resolvers,
} from '@/contract/generated/server';
import { type Context, isOwn, refuse, requireUser } from '../context';
import { createDeeds } from '../market/deeds';
import { licensingPages } from '../market/licensingPages';
import type { World } from '../world';
import { askSpaceFee, owesSpaceFee } from './spaceFees';

const FIRST_ID = 3001;

const picture = (origin: string) => `${origin}/images/tower-3.jpg`;

// The owner has paid for one before, and has to complete it on the web site.
function createRequests(world: World): LicensingRequest[] {
  const owner = world.findAccount(500000002);
  const listing = [...world.listings.values()].find(
    ({ user_id, status }) => user_id === owner?.user_id && status === 0,
  );
  // The list starts empty when the account or an active listing of it is not found.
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

/**
 * All fields have to match the same deed. A null approver is turned into undefined, so a deed
 * without an agent matches only when neither the approver's ID nor the `poa` is given, and a deed
 * with an agent needs both.
 */
const isRegistered = (world: World, data: DeedData) =>
  world
    .keep(createDeeds)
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
 * A deed among a listing's details asks for its license, which costs a fee. It is no detail that
 * anybody reads: what is left of them comes back.
 */
export function takeDeed(context: Context, listing_id: number, input: ListingExtendedDetailsInput) {
  // Every deed field is taken out by name, so a new one in the contract has to be added here or it
  // ends up among the details. The phone number is dropped without being compared.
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
  // Without a deed ID nothing is checked or charged, and any other deed fields are still left out
  // of the result.
  if (!rega_deed_id) return details;
  // Refusing comes before anything is stored, so a mismatch leaves neither a request nor a fee.
  if (!isRegistered(context.world, input)) {
    throw refuse(context, 'بيانات الصك غير مطابقة', "The deed details don't match the land registry");
  }
  const requests = context.world.keep(createRequests);
  // A listing has one request. Sending the deed again adds nothing and asks for no second fee.
  if (!requests.some((request) => request.listing_id === listing_id)) {
    // The ID follows from the length, so the second request gets 3002; it would repeat if requests
    // were ever removed. The status is `paid` from the start, and it is the owed fee that holds
    // the request back.
    requests.unshift({ id: FIRST_ID + requests.length, listing_id, status: 'paid' });
    askSpaceFee(context.world, listing_id);
  }
  return details;
}

export const licensingRequests: Resolvers = {
  Configurations: {
    licensing_by_tarvik_ar: (_, __, { origin }) => ({ ...licensingPages.ar, image: picture(origin) }),
    licensing_by_tarvik_en: (_, __, { origin }) => ({ ...licensingPages.en, image: picture(origin) }),
  },
  LicensingRequestsQueries: {
    validateLicensingRequestInfo: (_, data, context) => {
      requireUser(context);
      // A mismatch is an ordinary answer with a message here, so a form can show it. The birth
      // date comes back only on a match.
      if (isRegistered(context.world, data)) {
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
      // The filter runs on every call, so a request appears once the fee is settled and disappears
      // when its listing's status is no longer 0.
      const found = world.keep(createRequests).filter(({ listing_id, status }) => {
        const listing = world.listings.get(listing_id);
        const isAsked = listing && isOwn(listing, user_id) && statuses.includes(status);
        // It waits for the fee, and ends with its listing.
        return isAsked && listing.status === 0 && !owesSpaceFee(world, listing_id);
      });
      return { licensing_requests: found, total: found.length };
    },
  },
};
