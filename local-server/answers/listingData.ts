/*
 * Looks up a listing's extended details by ID, written from the listing if it is marked as having
 * them and empty otherwise, and keeps them in the world.
 */
import type { ListingExtendedDetails } from '@/contract/generated/server';
import { writeExtendedDetails } from '../market/write';
import { lazily, type World } from '../world';

const createDetails = (world: World) =>
  lazily((id): ListingExtendedDetails => {
    const listing = world.listings.get(id);
    return listing?.has_extended_details ? writeExtendedDetails(listing) : {};
  });

export const extendedDetails = (world: World) => world.keep(createDetails);
