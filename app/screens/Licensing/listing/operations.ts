import { createOnce } from '@/app/api/createOnce';
import { type Found, runMutation, runQuery } from '@/app/api/graphql';
import { findOwnListing, updateList } from '@/app/api/listing';
import { formatListingInput } from '@/app/domain';
import type { Variables } from '@/contract/document';
import { CREATE_LIST_FROM_NHC, REGISTER_AD_FROM_REGA, REPLICATE_REGA_LISTING } from './documents';

export const registerAdFromRega = (license: Variables<'REGISTER_AD_FROM_REGA'>) =>
  runQuery('auth', REGISTER_AD_FROM_REGA, ({ RegaListing }) => RegaListing.registerAdFromRega, license, {
    showErrors: false,
  });

/** What the regulator knows of an advertising license. */
export type RegaListing = Found<typeof registerAdFromRega>;

interface LicensedListing {
  /** Has the draft's field names. */
  listingData: Record<string, unknown>;
  nhc_input: Variables<'CREATE_LIST_FROM_NHC'>['nhc_input'];
}

/**
 * One license is for one ad. If the user has another listing under it already, it was created
 * although the answer was lost.
 */
export const findLicensed = (license: string, former?: number) =>
  findOwnListing(({ id, ad_license_number }) => ad_license_number === license && id !== former);

export const createListingFromNhc = ({ listingData, nhc_input }: LicensedListing) =>
  createOnce(
    ['createListingFromNhc', nhc_input.ad_license_number],
    null,
    async () => {
      const known = await findLicensed(nhc_input.ad_license_number);
      // What was corrected since is sent after it. The license alone knows the category.
      return known && updateList({ id: known.id, input: { ...listingData, category: known.category } });
    },
    () =>
      runMutation('auth', CREATE_LIST_FROM_NHC, ({ Listing }) => Listing.createFromNhc, {
        data: formatListingInput(listingData),
        nhc_input,
      }),
  );

export const replicateNhcListing = (copy: Variables<'REPLICATE_REGA_LISTING'>) =>
  runMutation('auth', REPLICATE_REGA_LISTING, ({ Listing }) => Listing.replicateNhcListing, copy);
