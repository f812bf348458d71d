import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logScreen } from '@/app/core/analytics';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { ListingPage, sections, useListing } from '@/app/screens/Listing';
import { DailyPrices } from './DailyPrices';
import { ListingServices } from './services/ListingServices';
import { SpaceFees } from './services/ListingSpaceFeesPopup';

const { main, mainEnd, details, incomplete, description, stats, payments } = sections;
const { questions, questionsEnd, location, unitRules } = sections;
const ownerSections = {
  spaceFees: SpaceFees,
  main,
  mainEnd,
  dailyPrices: DailyPrices,
  services: ListingServices,
  details,
  incomplete,
  description,
  stats,
  payments,
  questions,
  questionsEnd,
  location,
  unitRules,
};

/** A listing as its owner sees it. */
export function OwnerListingScreen() {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'OwnerListingScreen'>();
  const { listingId, listing: given, listings, backTo } = params;
  const isFocused = useIsFocused();
  const page = useListing(listingId, backTo, given);
  const { listing, isOwner } = page;

  // The listing may have been changed on a page that lay over this one, or by whoever opens it here again.
  const refetch = useEffectEvent(page.refetchListing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new params may name the same listing
  useEffect(() => {
    if (isFocused) refetch();
  }, [isFocused, params]);

  const id = listing?.id;
  useEffect(() => {
    if (id) logScreen(`Listing-${id}`, 'Listing Details');
  }, [id]);

  // The owner has signed out, or somebody else came here.
  useEffect(() => {
    if (!isFocused || isOwner || !listing) return;
    replace('ListingScreen', { backTo, listing, listings, listingId: listing.id });
  }, [isFocused, isOwner, listing, listings, backTo, replace]);

  return <ListingPage page={page} forOwner sections={ownerSections} />;
}
