import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { isListingFromProject, type ShownListing } from '@/app/domain';

// A unit that is missing in its list counts as the second entry.
function placeOf({ id }: ShownListing, listings: ShownListing[] = []) {
  if (!listings.length) return 0;
  const index = listings.findIndex((one) => one.id === id);
  return index < 0 ? 1 : index;
}

/** The shown unit, and the way to its neighbours. Ordinary listings have a page of another kind. */
export function useUnitSteps() {
  const { replace } = useAppNavigation();
  const { params } = useAppRoute<'ProjectUnitDetailScreen'>();
  const { listing: opened, listings } = params;

  // A neighbour stands until the screen is opened anew, with other params.
  const [step, setStep] = useState<{ from: object; unit: ShownListing; index: number }>();
  const isStepped = step?.from === params;
  const unit = isStepped ? step.unit : opened;
  const index = isStepped ? step.index : placeOf(opened, listings);

  function show(next: number) {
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
    onNext: show(index + 1),
    onPrev: show(index - 1),
  };
}
