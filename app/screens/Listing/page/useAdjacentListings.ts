import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { isListingFromProject, type ShownListing } from '@/app/domain';

interface AdjacentListingsOptions {
  listing?: ShownListing;
  isListingOwner: (listing: ShownListing) => boolean;
  showOtherListing: (listing: ShownListing) => void;
}

// Returns the listing's index in the list. If the list doesn't contain the listing, returns 1: the "previous"
// button then opens the first listing of the list, and the "next" button the third.
function getListingIndex(listing?: ShownListing, listings?: ShownListing[]) {
  if (!listings?.length) return 1;
  const index = listings.findIndex(({ id }) => id === listing?.id);
  return index < 0 ? 1 : index;
}

/** Returns the next and previous listing of the list that the user came from, and functions to open them. */
export function useAdjacentListings(
  { listing, isListingOwner, showOtherListing }: AdjacentListingsOptions,
  forOwner: boolean,
) {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'ListingScreen'>();
  const { listings, backTo } = params;
  const index = getListingIndex(listing, listings);
  const next = listings?.[index + 1];
  const previous = listings?.[index - 1];

  function show(otherListing?: ShownListing) {
    if (!otherListing) return;
    const isOwn = isListingOwner(otherListing);
    if (isOwn !== forOwner) {
      const params = { backTo, listing: otherListing, listings, listingId: otherListing.id };
      replace(isOwn ? 'OwnerListingScreen' : 'ListingScreen', params);
    } else if (isListingFromProject(otherListing)) {
      replace('ProjectUnitDetailScreen', {
        projectId: otherListing.project_id,
        listing: otherListing,
        listings,
      });
    } else showOtherListing(otherListing);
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
