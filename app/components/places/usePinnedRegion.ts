import { useRef, useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { appStore } from '@/app/core/store';

/** The value of a `LocationInput` that begins where the user last looked for listings. */
export function usePinnedRegion() {
  const [region, setRegion] = useState(() => appStore.getState().filter.region);
  const latest = useRef(region);

  const settle = (next: MapRegion) => {
    latest.current = next;
    setRegion(next);
  };
  const follow = (next: MapRegion) => {
    latest.current = next;
  };
  return {
    region,
    input: { value: region, onChange: settle, onMove: follow },
    /** What lies under the pin now, and stays chosen, even if the map has not come to rest. */
    take: () => {
      setRegion(latest.current);
      return latest.current;
    },
  };
}
