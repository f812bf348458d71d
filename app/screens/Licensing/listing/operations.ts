import { createWithoutDuplicates } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import { findAmongMyNewestListings, updateList } from '@/app/api/listing';
import { formatListingInput } from '@/app/domain';
import type { Variables } from '@/contract/document';
import { CREATE_LIST_FROM_NHC, REGISTER_AD_FROM_REGA, REPLICATE_REGA_LISTING } from './documents';

export const registerAdFromRega = (license: Variables<'REGISTER_AD_FROM_REGA'>) =>
  runQuery('auth', REGISTER_AD_FROM_REGA, ({ RegaListing }) => RegaListing.registerAdFromRega, license, {
    showErrors: false,
  });

/** The regulator's record of an ad license. */
export type RegaListing = ApiResult<typeof registerAdFromRega>;

interface LicensedListing {
  /** Fields of the new listing, with the same names as in the listing draft. */
  listingData: Record<string, unknown>;
  nhc_input: Variables<'CREATE_LIST_FROM_NHC'>['nhc_input'];
}

/**
 * Finds the user's listing with this ad license. Each license allows only one listing, so a match means that
 * an earlier request has created the listing although its response was lost.
 */
export const findOwnListingByLicense = (license: string, excludedId?: number) =>
  findAmongMyNewestListings(
    ({ id, ad_license_number }) => ad_license_number === license && id !== excludedId,
  );

export const createListingFromNhc = ({ listingData, nhc_input }: LicensedListing) =>
  createWithoutDuplicates(
    ['createListingFromNhc', nhc_input.ad_license_number],
    null,
    async () => {
      const existing = await findOwnListingByLicense(nhc_input.ad_license_number);
      // If the listing already exists, updates it with the current input. The license determines the
      // category, so the existing category stays.
      return (
        existing && updateList({ id: existing.id, input: { ...listingData, category: existing.category } })
      );
    },
    () =>
      runMutation('auth', CREATE_LIST_FROM_NHC, ({ Listing }) => Listing.createFromNhc, {
        data: formatListingInput(listingData),
        nhc_input,
      }),
  );

export const replicateNhcListing = (license: Variables<'REPLICATE_REGA_LISTING'>) =>
  runMutation('auth', REPLICATE_REGA_LISTING, ({ Listing }) => Listing.replicateNhcListing, license);
