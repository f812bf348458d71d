import { useEffect, useState } from 'react';

/**
 * Returns true after `value` has been true for `delayMs` milliseconds. Use this for loaders, so that they
 * don't flash during short requests.
 */
export function useDelayedTrue(value: boolean, delayMs = 200) {
  const [isDelayOver, setIsDelayOver] = useState(false);
  useEffect(() => {
    if (!value) return;
    const timer = setTimeout(() => setIsDelayOver(true), delayMs);
    return () => {
      clearTimeout(timer);
      setIsDelayOver(false);
    };
  }, [value, delayMs]);
  return isDelayOver;
}
