import { navigate, type RouteName, resetToMap } from '@/app/core/navigation';

/** Where a login leads. One of them counts, the most particular first. */
export type ReturnSettings = {
  returnTo?: RouteName;
  returnToParams?: object;
  returnToListing?: { id: number };
  returnToProject?: object;
  returnToModal?: unknown;
};

const go = navigate as (name: RouteName, params?: object) => void;

export function returnAfterLogin(settings: ReturnSettings) {
  const { returnTo, returnToParams, returnToListing, returnToProject, returnToModal } = settings;
  if (returnToProject) go('ProjectScreen', { project: returnToProject });
  else if (returnToListing) go('ListingScreen', { listingId: returnToListing.id });
  else if (returnToModal) resetToMap();
  else go(returnTo || 'MapScreen', returnToParams);
}
