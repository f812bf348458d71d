// biome-ignore lint/style/noRestrictedImports: the login has taken away the page that it was given on.
import { navigate, navigationRef, type RouteName, resetToMap } from '@/app/core/navigation';

/** Where a login leads. One of them counts, the most particular first. */
export interface ReturnSettings {
  returnTo?: RouteName;
  returnToParams?: object;
  returnToListing?: { id: number };
  returnToProject?: object;
  returnToModal?: unknown;
}

/** For a route that is known only while the app runs, and its params with it. */
export type OpenRoute = (name: RouteName, params?: object) => void;

const openRoute = navigate as OpenRoute;

interface Page {
  listingId?: number;
  referralCode?: string;
  listings?: { id: number }[];
  backTo?: RouteName;
}

// The page below, which asked for the login, keeps the list that it leads through, and the code of the
// host's link that has opened it.
function returnToListingPage(listingId: number) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const page: Page = routes.findLast(({ name }) => name === 'ListingScreen')?.params ?? {};
  const { listings, backTo, referralCode } = page;
  const listing = listings?.find(({ id }) => id === listingId);
  openRoute('ListingScreen', {
    listingId,
    ...(listing && { listing, listings, backTo }),
    ...(page.listingId === listingId && { referralCode }),
  });
}

export function returnAfterLogin(settings: ReturnSettings) {
  const { returnTo, returnToParams, returnToListing, returnToProject, returnToModal } = settings;
  if (returnToProject) openRoute('ProjectScreen', { project: returnToProject });
  else if (returnToListing) returnToListingPage(returnToListing.id);
  else if (returnToModal) resetToMap();
  else openRoute(returnTo || 'MapScreen', returnToParams);
}
