// biome-ignore lint/style/noRestrictedImports: the sign-in screen is already closed, so `useAppNavigation` would do nothing
import { navigate, navigationRef, type RouteName, resetToMap } from '@/app/core/navigation';

/**
 * Determines which screen opens after sign-in. `returnToProject` has priority over `returnToListing`. Both
 * have priority over the other fields.
 */
export interface AfterSignInTarget {
  returnTo?: RouteName;
  returnToParams?: object;
  returnToListing?: { id: number };
  returnToProject?: object;
  returnToModal?: unknown;
}

/** `navigate` for a route name that is known only at runtime. TypeScript doesn't check the params. */
export type NavigateToRoute = (name: RouteName, params?: object) => void;

const openRoute = navigate as NavigateToRoute;

interface ListingScreenParams {
  listingId?: number;
  referralCode?: string;
  listings?: { id: number }[];
  backTo?: RouteName;
}

// Returns to the listing screen below the sign-in screen. Keeps the params of that screen: the list of
// listings and the referral code.
function returnToListingScreen(listingId: number) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const params: ListingScreenParams = routes.findLast(({ name }) => name === 'ListingScreen')?.params ?? {};
  const { listings, backTo, referralCode } = params;
  const listing = listings?.find(({ id }) => id === listingId);
  openRoute('ListingScreen', {
    listingId,
    ...(listing && { listing, listings, backTo }),
    ...(params.listingId === listingId && { referralCode }),
  });
}

/** Set `isReturningUser` to true if the user signs in again after their session has expired. */
export function navigateAfterSignIn(target: AfterSignInTarget, isReturningUser: boolean) {
  const { returnTo, returnToParams, returnToListing, returnToProject, returnToModal } = target;
  if (returnToProject) openRoute('ProjectScreen', { project: returnToProject });
  else if (returnToListing) returnToListingScreen(returnToListing.id);
  // Opening the map would close the screens that were kept for this user.
  else if (isReturningUser && !returnTo) return;
  else if (returnToModal) resetToMap();
  else openRoute(returnTo || 'MapScreen', returnToParams);
}
