import { useRef, useState } from 'react';
import { useLocationInputValue } from '@/app/components/places';
import { createRegionAround, hasLocation } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';

const MAP_SPAN = 0.01;

/** Lets the user confirm the location of the home on a map, before the order form opens. */
export function usePhotographyLocationPicker(listing: ShownListing) {
  const pin = useLocationInputValue(
    hasLocation(listing) ? createRegionAround(listing.location, MAP_SPAN) : undefined,
  );
  const [isChosen, setIsChosen] = useState(false);
  const { latitude: lat = 0, longitude: lng = 0 } = pin.region ?? {};
  const location = { lat, lng };
  const latest = useRef<typeof location>(undefined);
  latest.current = isChosen ? location : undefined;

  return {
    pin,
    isChosen,
    setIsChosen,
    location,
    /** Returns false if the user has changed the location or gone back to the location step. */
    isStillChosen: ({ lat, lng }: typeof location) =>
      latest.current?.lat === lat && latest.current.lng === lng,
  };
}

export type HomeLocation = ReturnType<typeof usePhotographyLocationPicker>;
