import type { ListingSpaceFees } from '@/contract/generated/server';
import type { World } from '../world';

/** The transaction type of the fee. */
export const SPACE_FEE = 26;
const OWNER = 500000002;

// One listing of the sample owner's is still to be paid for: the oldest, since this
// is asked for the first time when newer ones may have been published.
function createOpenFees(world: World) {
  const owner = world.findByPhone(OWNER)?.user_id;
  const own = [...world.listings.values()].filter(
    ({ user_id, daily_rentable, status }) => user_id === owner && !daily_rentable && status === 0,
  );
  return new Set(own.slice(0, 1).map(({ id }) => id));
}

const openFees = (world: World) => world.keep(createOpenFees);

export const askSpaceFee = (world: World, id: number) => openFees(world).add(id);
export const paySpaceFee = (world: World, id: number) => openFees(world).delete(id);

export function spaceFeesOf(world: World, listing_id: number): ListingSpaceFees | null {
  if (!openFees(world).has(listing_id)) return null;
  return {
    listing_id,
    transaction_type: {
      type_id: SPACE_FEE,
      name: 'رسوم المساحة الإعلانية',
      value: 49,
      transaction_category: 'listing_space',
      description: 'رسوم عرض الإعلان لمدة شهر',
    },
    popup: {
      title_ar: 'رسوم المساحة الإعلانية',
      title_en: 'Advertising space fee',
      text_ar: 'ادفع 49 ريالًا ليبقى إعلانك ظاهرًا لمدة شهر.',
      text_en: 'Pay 49 SAR to keep your listing visible for a month.',
      accept_action: { msg_ar: 'ادفع الآن', msg_en: 'Pay now', action: 'pay' },
      close_action: { msg_ar: 'لاحقًا', msg_en: 'Later', action: 'later' },
    },
  };
}
