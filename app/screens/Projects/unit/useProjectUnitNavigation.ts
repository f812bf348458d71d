import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { isListingFromProject, type ShownListing } from '@/app/domain';

// Returns the index of a unit in the list. If the list doesn't contain the unit, returns 1: the previous
// button then opens the first listing.
function getListIndex({ id }: ShownListing, listings: ShownListing[] = []) {
  if (!listings.length) return 0;
  const index = listings.findIndex((listing) => listing.id === id);
  return index < 0 ? 1 : index;
}

/**
 * Returns the shown unit, and functions that go to the next and previous listing of the list. Listings that
 * aren't project units open in `ListingScreen`.
 */
export function useProjectUnitNavigation() {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'ProjectUnitDetailScreen'>();
  const { listing: openedUnit, listings } = params;

  // The unit reached with the next or previous button. Ignored once the screen is opened with other params.
  const [step, setStep] = useState<{ from: object; unit: ShownListing; index: number }>();
  const isStepped = step?.from === params;
  const unit = isStepped ? step.unit : openedUnit;
  const index = isStepped ? step.index : getListIndex(openedUnit, listings);

  function buildStepTo(next: number) {
    const neighbour = listings?.[next];
    if (!neighbour) return undefined;
    return () => {
      if (isListingFromProject(neighbour)) setStep({ from: params, unit: neighbour, index: next });
      else replace('ListingScreen', { listing: neighbour, listings, listingId: neighbour.id });
    };
  }

  return {
    unit,
    isStepped,
    index,
    total: listings?.length ?? 0,
    onNext: buildStepTo(index + 1),
    onPrev: buildStepTo(index - 1),
  };
}
