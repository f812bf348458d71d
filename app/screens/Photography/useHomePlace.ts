import { useRef, useState } from 'react';
import { usePinnedRegion } from '@/app/components/places';

/** Both services first ask where the home stands, on a page of its own. */
export function useHomePlace() {
  const pin = usePinnedRegion();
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
