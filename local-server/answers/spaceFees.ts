import type { ListingSpaceFees } from '@/contract/generated/server';
import { findCategory } from '../market/categories';
import { adFees } from '../market/licensingPages';
import type { StoredListing } from '../records';
import type { World } from '../world';

/** The transaction type of the fee. */
export const SPACE_FEE = 26;
const OWNER = 500000002;

// Whether it is paid, for each listing that was asked for it. The sample owner has paid for one and owes it
// for another: the oldest, since this is asked for the first time when newer ones may have been published.
function createFees(world: World) {
  const owner = world.findAccount(OWNER);
  const own = [...world.listings.values()].filter(
    ({ user_id, status }) => user_id === owner?.user_id && status === 0,
  );
  const open = own.find(({ daily_rentable }) => !daily_rentable);
  return new Map([
    [own[0]?.id, true],
    [open?.id, false],
  ]);
}

const fees = (world: World) => world.keep(createFees);

export const askSpaceFee = (world: World, id: number) => fees(world).set(id, false);
export const paySpaceFee = (world: World, id: number) => fees(world).set(id, true);
export const owesSpaceFee = (world: World, id: number) => fees(world).get(id) === false;
export const hasPaidSpaceFee = (world: World, id: number) => fees(world).get(id) === true;

/** Every listing is told its fee: the client reads it before the deed arrives. Only who owes it is asked. */
export function spaceFeesOf(world: World, { id, category }: StoredListing): ListingSpaceFees {
  const value = findCategory(category)?.is_rent ? adFees.rent : adFees.sale;
  return {
    listing_id: id,
    transaction_type: {
      type_id: SPACE_FEE,
      name: 'رسوم المساحة الإعلانية',
      value,
      transaction_category: 'listing_space',
      description: 'تُدفع مرة واحدة لكل إعلان',
    },
    popup: owesSpaceFee(world, id)
      ? {
          title_ar: 'رسوم المساحة الإعلانية',
          title_en: 'Advertising space fee',
          text_ar: `ادفع ${value} ريالًا مرة واحدة ليبقى إعلانك ظاهرًا.`,
          text_en: `Pay ${value} SAR once to keep your listing visible.`,
          accept_action: { msg_ar: 'ادفع الآن', msg_en: 'Pay now', action: 'pay' },
          close_action: { msg_ar: 'لاحقًا', msg_en: 'Later', action: 'later' },
        }
      : null,
  };
}
