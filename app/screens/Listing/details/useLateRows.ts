import { useEffect, useState } from 'react';

const PATIENCE = 800;

/**
 * Some rows come from a second record and stand among the others. The table waits a moment
 * for them. Those that come later are shown on request only: nothing moves by itself in
 * front of the reader.
 */
export function useLateRows(isLoading: boolean) {
  const [state, setState] = useState<'awaited' | 'late' | 'requested'>('awaited');
  const isWaiting = isLoading && state === 'awaited';
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setState('late'), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return { isWaiting, isLate: state === 'late', request: () => setState('requested') };
}
