import { useRef, useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { waitForPaint } from '@/app/core/idle';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';

const MAX_GLIDE_TIME = 3000;

/**
 * Holds the value of a `LocationInput`. Without `initialRegion`, it starts at the region of the last search
 * on the map.
 */
export function useLocationInputValue(initialRegion?: MapRegion) {
  const [region, setRegion] = useState(() => initialRegion ?? appStore.getState().filter.region);
  useMarkUnsavedInput(region);
  const map = useRef({ region, isMoving: false });

  return {
    region,
    input: {
      value: region,
      onChange(next: MapRegion) {
        map.current = { region: next, isMoving: false };
        setRegion(next);
      },
      onMove(next: MapRegion) {
        map.current = { region: next, isMoving: true };
      },
    },
    /**
     * Waits until the map stops moving and returns its region. Needed if the user presses a button right
     * after moving the map.
     */
    async getSettledRegion() {
      const deadline = Date.now() + MAX_GLIDE_TIME;
      // Waits at least once, because the map reports a movement one frame after the touch.
      do await waitForPaint();
      while (map.current.isMoving && Date.now() < deadline);
      setRegion(map.current.region);
      return map.current.region;
    },
  };
}
