import { getById } from '@/app/api/listing';
import { server } from './server';

/**
 * Returns a listing of the test account `owner` that is rented by the night. If `priceToSet` is given, first
 * changes the price of this listing on the test server.
 */
export async function getDailyRentalOfTestOwner(priceToSet?: number) {
  const { user_id } = server.person('owner');
  const unit = [...server.world.listings.values()].find(
    (listing) => listing.user_id === user_id && listing.daily_rentable && listing.rent_period === 1,
  );
  if (unit && priceToSet) unit.price = priceToSet;
  const listing = unit && (await getById(unit.id));
  if (!listing) throw new Error('The test owner has no daily rental');
  return listing;
}
