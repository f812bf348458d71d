import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logScreen } from '@/app/core/analytics';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { ListingPage, sections, useListing } from '@/app/screens/Listing';
import { DailyPrices } from './DailyPrices';
import { ListingServices } from './services/ListingServices';
import { SpaceFeesSection } from './services/ListingSpaceFeesPopup';

const { main, mainDivider, details, loadingError, description, stats, payments } = sections;
const { questions, questionsDivider, location, unitRules } = sections;
const ownerSections = {
  spaceFees: SpaceFeesSection,
  main,
  mainDivider,
  dailyPrices: DailyPrices,
  services: ListingServices,
  details,
  loadingError,
  description,
  stats,
  payments,
  questions,
  questionsDivider,
  location,
  unitRules,
};

/** Shows a listing to its owner, with the services to manage it. */
export function OwnerListingScreen() {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'OwnerListingScreen'>();
  const { listingId, listing: initialListing, listings, backTo } = params;
  const isFocused = useIsFocused();
  const listingState = useListing(listingId, backTo, initialListing);
  const { listing, isOwner } = listingState;

  const id = listing?.id;
  // Set after the owner has stepped to another listing of `listings`.
  const adjacentId = id === (listingId ?? initialListing?.id) ? undefined : id;
  // Reloads the listing on each focus and for new params, because another screen may have changed the
  // listing. Also reloads it after each step, because `listings` may be outdated.
  const refetch = useEffectEvent(listingState.refetchListing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reloads whenever `params` change, even for the same listing
  useEffect(() => {
    if (isFocused) refetch();
  }, [isFocused, params, adjacentId]);

  useEffect(() => {
    if (id) logScreen(`Listing-${id}`, 'Listing Details');
  }, [id]);

  // Users who don't own the listing see its public screen instead, for example after signing out.
  useEffect(() => {
    if (!isFocused || isOwner || !listing) return;
    replace('ListingScreen', { backTo, listing, listings, listingId: listing.id });
  }, [isFocused, isOwner, listing, listings, backTo, replace]);

  return <ListingPage listingState={listingState} forOwner sections={ownerSections} />;
}
