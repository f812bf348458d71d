import { useEffect, useRef } from 'react';
import { useIsCovered } from '@/app/core/navigation';

/** Runs when the page over the calling part's screen is gone. */
export function useOnReturn(run: () => void) {
  const isCovered = useIsCovered();
  const wasCovered = useRef(false);
  const latest = useRef(run);
  latest.current = run;
  useEffect(() => {
    if (wasCovered.current && !isCovered) latest.current();
    wasCovered.current = isCovered;
  }, [isCovered]);
}
