import { useEffect, useRef } from 'react';
import { useIsScreenCovered } from '@/app/core/navigation';

/** Calls `callback` when the user returns to the current screen from a screen on top. */
export function useOnReturnToScreen(callback: () => void) {
  const isCovered = useIsScreenCovered();
  const wasCovered = useRef(false);
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => {
    if (wasCovered.current && !isCovered) latest.current();
    wasCovered.current = isCovered;
  }, [isCovered]);
}
