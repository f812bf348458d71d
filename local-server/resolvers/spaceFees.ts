import type { ListingSpaceFees } from '@/contract/generated/server';
import { findCategory } from '../market/categories';
import { adFees } from '../market/licensingPages';
import type { StoredListing } from '../records';
import type { World } from '../world';

/** Transaction type of the advertising space fee. */
export const SPACE_FEE_TYPE = 26;
const OWNER = 500000002;

// Creates the fee status by listing id: true is paid, false is due. The sample owner has one paid and one due
// fee, both for old listings, because this function may first run after users have published new ones.
function createFees(world: World) {
  const owner = world.findSampleAccount(OWNER);
  const ownListings = [...world.listings.values()].filter(
    ({ user_id, status }) => user_id === owner?.user_id && status === 0,
  );
  const open = ownListings.find(({ daily_rentable }) => !daily_rentable);
  return new Map([
    [ownListings[0]?.id, true],
    [open?.id, false],
  ]);
}

const getSpaceFeeStatus = (world: World) => world.getOrCreate(createFees);

export const setSpaceFeeDue = (world: World, listingId: number) =>
  getSpaceFeeStatus(world).set(listingId, false);
export const setSpaceFeePaid = (world: World, listingId: number) =>
  getSpaceFeeStatus(world).set(listingId, true);
export const isSpaceFeeDue = (world: World, listingId: number) =>
  getSpaceFeeStatus(world).get(listingId) === false;
export const isSpaceFeePaid = (world: World, listingId: number) =>
  getSpaceFeeStatus(world).get(listingId) === true;

/** Returns a listing's fee, even if it isn't due: the client needs the amount before sending the deed. */
export function getSpaceFee(world: World, { id, category }: StoredListing): ListingSpaceFees {
  const value = findCategory(category)?.is_rent ? adFees.rent : adFees.sale;
  return {
    listing_id: id,
    transaction_type: {
      type_id: SPACE_FEE_TYPE,
      name: 'رسوم المساحة الإعلانية',
      value,
      transaction_category: 'listing_space',
      description: 'تُدفع مرة واحدة لكل إعلان',
    },
    popup: isSpaceFeeDue(world, id)
      ? {
          title_ar: 'رسوم المساحة الإعلانية',
          title_en: 'Advertising space fee',
          text_ar: `ادفع ${value} ريالًا مرة واحدة ليظهر إعلانك للجميع.`,
          text_en: `Pay ${value} SAR once to show your listing to everyone.`,
          accept_action: { msg_ar: 'ادفع الآن', msg_en: 'Pay now', action: 'pay' },
          close_action: { msg_ar: 'لاحقًا', msg_en: 'Later', action: 'later' },
        }
      : null,
  };
}
