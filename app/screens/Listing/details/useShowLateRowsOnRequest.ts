import { useEffect, useState } from 'react';

const MAX_WAIT = 800;

/**
 * Hides table rows that load too late. The table waits briefly for these rows. After that, they appear only
 * when the user asks for them, so that the table doesn't move while the user reads.
 */
export function useShowLateRowsOnRequest(isLoading: boolean) {
  const [state, setState] = useState<'awaited' | 'late' | 'requested'>('awaited');
  const isWaiting = isLoading && state === 'awaited';
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setState('late'), MAX_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { isWaiting, isLate: state === 'late', showLateRows: () => setState('requested') };
}
