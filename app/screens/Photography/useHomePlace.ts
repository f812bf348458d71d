import { useRef, useState } from 'react';
import { usePinnedRegion } from '@/app/components/places';
import { hasPlace, regionAround } from '@/app/core/helpers';
import type { ShownListing } from '@/app/domain';

const SPAN = 0.01;

/** Both services first ask where the home stands, on a page of its own. */
export function useHomePlace(home: ShownListing) {
  const pin = usePinnedRegion(hasPlace(home) ? regionAround(home.location, SPAN) : undefined);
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
    /** Whether the user has left it as it was, and does not look at the map again. */
    isKept: ({ lat, lng }: typeof location) => latest.current?.lat === lat && latest.current.lng === lng,
  };
}

export type HomePlace = ReturnType<typeof useHomePlace>;
