/*
 * Creates a listing's extended details from its stored record. An unknown listing, or one without
 * `has_extended_details`, gives an empty object instead of an error.
 */
import type { ListingExtendedDetails } from '@/contract/generated/server';
import { createExtendedDetails } from '../market/listingContent';
import { memoizeById, type World } from '../world';

const createDetails = (world: World) =>
  memoizeById((id): ListingExtendedDetails => {
    const listing = world.listings.get(id);
    return listing?.has_extended_details ? createExtendedDetails(listing) : {};
  });

export const createExtendedDetailsGetter = (world: World) => world.getOrCreate(createDetails);
