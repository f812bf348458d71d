import { appConfig } from '@/app/core/config';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import type { LocationInput } from '@/app/domain';
import type { MapService } from '@/app/state';
import { IMPRESSION_LISTING, SEARCH_SERVICES } from './documents';

export async function fetchServices(polygon: LocationInput[]) {
  const data = await apiRequest<{ Search: { find: { services: MapService[] } } }>({
    url: appConfig.servicesUri,
    body: { query: SEARCH_SERVICES, variables: { polygon } },
  });
  return rescue<MapService[] | undefined>(() => data.Search.find.services);
}

export async function impressions(id: number) {
  const data = await apiRequest<{ Listing: { increment: unknown } }>({
    url: appConfig.openUri,
    body: { query: IMPRESSION_LISTING, variables: { id } },
  });
  return rescue(() => data.Listing.increment);
}
