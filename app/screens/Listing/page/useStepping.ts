import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { isListingFromProject, type ShownListing } from '@/app/domain';

interface Stepping {
  listing?: ShownListing;
  isListingOwner: (listing: ShownListing) => boolean;
  showNeighbour: (listing: ShownListing) => void;
}

// A listing that is missing in its list counts as the second entry.
function placeOf(listing?: ShownListing, listings?: ShownListing[]) {
  if (!listings?.length) return 1;
  const index = listings.findIndex(({ id }) => id === listing?.id);
  return index < 0 ? 1 : index;
}

/** Leads through the list that the listing came from. */
export function useStepping({ listing, isListingOwner, showNeighbour }: Stepping, forOwner: boolean) {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'ListingScreen'>();
  const { listings, backTo } = params;
  const index = placeOf(listing, listings);
  const next = listings?.[index + 1];
  const previous = listings?.[index - 1];

  function show(neighbour?: ShownListing) {
    if (!neighbour) return;
    const isOwn = isListingOwner(neighbour);
    if (isOwn !== forOwner) {
      const params = { backTo, listing: neighbour, listings, listingId: neighbour.id };
      replace(isOwn ? 'OwnerListingScreen' : 'ListingScreen', params);
    } else if (isListingFromProject(neighbour)) {
      replace('ProjectUnitDetailScreen', {
        projectId: neighbour.project_id,
        listing: neighbour,
        listings,
      });
    } else showNeighbour(neighbour);
  }

  return {
    index,
    total: listings?.length || 1,
    next,
    previous,
    onNext: () => show(next),
    onPrev: () => show(previous),
  };
}
