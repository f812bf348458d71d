import { useRef, useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';

const MAX_GLIDE_TIME = 3000;
const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));

/**
 * Holds the value of a `LocationInput`. Without `initialRegion`, it starts at the region of the last search
 * on the map.
 */
export function useLocationInputValue(initialRegion?: MapRegion) {
  const [region, setRegion] = useState(() => initialRegion ?? appStore.getState().filter.region);
  useMarkUnsavedInput(region);
  const latest = useRef(region);
  // Functions to call when the map stops moving. Null while the map isn't moving.
  const onMapStopped = useRef<(() => void)[]>(null);

  const settle = (next: MapRegion) => {
    latest.current = next;
    setRegion(next);
    for (const callback of onMapStopped.current ?? []) callback();
    onMapStopped.current = null;
  };
  const follow = (next: MapRegion) => {
    latest.current = next;
    onMapStopped.current ??= [];
  };
  return {
    region,
    input: { value: region, onChange: settle, onMove: follow },
    /**
     * Waits until the map stops moving and returns its region. Needed if the user presses a button right
     * after moving the map.
     */
    getSettledRegion: async () => {
      // The map reports a movement one frame after the touch.
      await nextFrame();
      await nextFrame();
      await new Promise<void>((resolve) => {
        if (!onMapStopped.current) return resolve();
        onMapStopped.current.push(resolve);
        setTimeout(resolve, MAX_GLIDE_TIME);
      });
      setRegion(latest.current);
      return latest.current;
    },
  };
}
