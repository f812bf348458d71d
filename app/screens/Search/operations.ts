import { ask } from '@/app/api/ask';
import type { LocationInput } from '@/app/domain';
import { IMPRESSION_LISTING, SEARCH_SERVICES } from './documents';

export const fetchServices = (polygon: LocationInput[]) =>
  ask('services', SEARCH_SERVICES, ({ Search }) => Search.find.services, { polygon });

export const impressions = (id: number) =>
  ask('open', IMPRESSION_LISTING, ({ Listing }) => Listing.increment, { id });
