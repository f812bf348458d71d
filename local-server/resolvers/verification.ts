/*
 * Records the deed details that owners submit for their listings and creates approval links for
 * those listings. addDeedInfo compares a submission with the world's deeds and writes the outcome
 * both to the listing and to a per-world map, from which getDeedInfo reads. Both mutations first
 * require that the listing is the caller's own.
 */
import type { DeedIdTypes, DeedInfo, Resolvers } from '@/contract/generated/server';
import { localizedError, requireOwnListing } from '../context';
import { createDeeds } from '../market/deeds';
import { nowInSeconds, parseMobileNumber, type World } from '../world';

const createDeedInfo = () => new Map<number, DeedInfo>();

/** Returns the deed information that the user has submitted for a listing. */
export const getDeedInfo = (world: World, id: number) => world.getOrCreate(createDeedInfo).get(id) ?? null;

const idTypes: Record<DeedIdTypes, number> = { nid: 1, iqama: 2, crno: 3 };

export const verification: Resolvers = {
  ListingMutations: {
    addDeedInfo: (_, { id, deed_code, deed_img, owner_id, id_type }, context) => {
      const { world } = context;
      const listing = requireOwnListing(context, id);
      // Number and owner must match on the same deed. The inputs are converted to strings because
      // the comparison is strict.
      const isRegistered = world
        .getOrCreate(createDeeds)
        .some(({ number, ownerId }) => number === String(deed_code) && ownerId === String(owner_id));
      // Unknown deeds stay unverified, as if they had to be reviewed by hand.
      if (isRegistered) listing.verified = 1;
      const time = nowInSeconds();
      // A new submission replaces the earlier one for the listing, including its create_time. A
      // missing id_type is treated as nid and stored as 1.
      world.getOrCreate(createDeedInfo).set(id, {
        create_time: time,
        last_update: time,
        deed_code: String(deed_code),
        deed_img,
        owner_id: String(owner_id),
        id_type: idTypes[id_type ?? 'nid'],
        status: isRegistered ? 1 : 0,
      });
      return true;
    },
    createAndShareVerifiedListingLink: (_, { listing_id, owner_phone }, context) => {
      const { id } = requireOwnListing(context, listing_id);
      // The phone number is optional, but one that is given must parse as a mobile number.
      if (owner_phone && !parseMobileNumber(owner_phone)) {
        throw localizedError(context, 'رقم الجوال غير صحيح', 'Enter a valid mobile number');
      }
      return `${context.origin}/site/approve-listing/${id}`;
    },
  },
};
