import { useRef, useState } from 'react';
import { usePinnedRegion } from '@/app/components/places';

/** Both services first ask where the home stands, on a page of its own. */
export function useHomePlace() {
  const pin = usePinnedRegion();
  const [isChosen, setIsChosen] = useState(false);
  const latest = useRef(isChosen);
  latest.current = isChosen;

  return {
    pin,
    isChosen,
    setIsChosen,
    /** Whether the user has gone back to the map since. */
    isLeft: () => !latest.current,
    location: { lat: pin.region?.latitude ?? 0, lng: pin.region?.longitude ?? 0 },
  };
}

export type HomePlace = ReturnType<typeof useHomePlace>;
