import { useRef, useState } from 'react';
import type { MapRegion } from '@/app/core/config';
import { useUnsavedInput } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';

const LONGEST_GLIDE = 3000;
const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));

/** The value of a `LocationInput`. Without a start of its own it begins where the user last looked for listings. */
export function usePinnedRegion(start?: MapRegion) {
  const [region, setRegion] = useState(() => start ?? appStore.getState().filter.region);
  useUnsavedInput(region);
  const latest = useRef(region);
  // Set while the map glides: what to call once it stands still.
  const glide = useRef<(() => void)[]>(null);

  const settle = (next: MapRegion) => {
    latest.current = next;
    setRegion(next);
    for (const goOn of glide.current ?? []) goOn();
    glide.current = null;
  };
  const follow = (next: MapRegion) => {
    latest.current = next;
    glide.current ??= [];
  };
  return {
    region,
    input: { value: region, onChange: settle, onMove: follow },
    /** What lies under the pin once the map has come to rest, for a press right after a pan. */
    rest: async () => {
      // The map follows a finger one frame later.
      await nextFrame();
      await nextFrame();
      await new Promise<void>((resolve) => {
        if (!glide.current) return resolve();
        glide.current.push(resolve);
        setTimeout(resolve, LONGEST_GLIDE);
      });
      setRegion(latest.current);
      return latest.current;
    },
  };
}
