import { getById } from '@/app/api/listing';
import { server } from './server';

/** A unit that the owner lets by the night, with a price if one is given. */
export async function ownUnit(price?: number) {
  const { user_id } = server.person('owner');
  const unit = [...server.world.listings.values()].find(
    (one) => one.user_id === user_id && one.daily_rentable && one.rent_period === 1,
  );
  if (unit && price) unit.price = price;
  const listing = unit && (await getById(unit.id));
  if (!listing) throw new Error('The owner has no unit');
  return listing;
}
