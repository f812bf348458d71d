import { ask, type Found } from '@/app/api/ask';
import { GET_ADDING_LISTING_CONFIG } from './documents';

export const getAddingListingConfig = (category: number) =>
  ask('auth', GET_ADDING_LISTING_CONFIG, ({ Listing }) => Listing.getAddingListingConfig, { category });

export type AddingListingConfig = Found<typeof getAddingListingConfig>;
