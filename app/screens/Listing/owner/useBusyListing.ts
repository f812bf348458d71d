import { useEffect, useRef, useState } from 'react';
import { untilLoginChanges } from '@/app/core/login';
import { useIsCurrentScreen } from '@/app/core/navigation';

/**
 * Runs one order at a time for each listing: what is still under way for a neighbour
 * neither holds up the shown listing nor looks like its own.
 */
export function useBusyListing(id: number) {
  const busyIds = useRef(new Set<number>());
  const [, redraw] = useState(0);

  async function run(order: () => Promise<void>) {
    if (busyIds.current.has(id)) return;
    busyIds.current.add(id);
    redraw((count) => count + 1);
    try {
      await untilLoginChanges(order());
    } catch {
      // The request client has told the user.
    } finally {
      busyIds.current.delete(id);
      redraw((count) => count + 1);
    }
  }

  return { isBusy: busyIds.current.has(id), run };
}

/** Tells later whether the user is still looking at the listing. */
export function useIsStillShown(id: number) {
  const isCurrentScreen = useIsCurrentScreen();
  const shownId = useRef<number | undefined>(id);
  useEffect(() => {
    shownId.current = id;
    return () => {
      shownId.current = undefined;
    };
  }, [id]);
  return () => shownId.current === id && isCurrentScreen();
}
