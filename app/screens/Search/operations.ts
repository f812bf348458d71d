import { runQuery } from '@/app/api/graphql';
import type { LocationInput } from '@/app/domain';
import { IMPRESSION_LISTING, SEARCH_SERVICES } from './documents';

export const fetchServices = (polygon: LocationInput[]) =>
  runQuery('services', SEARCH_SERVICES, ({ Search }) => Search.find.services, { polygon });

export const impressions = (id: number) =>
  runQuery('open', IMPRESSION_LISTING, ({ Listing }) => Listing.increment, { id });
