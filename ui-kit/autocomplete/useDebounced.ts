import { useEffect, useRef } from 'react';

/**
 * Returns a function that calls `handler` once there have been no further calls for `delay` milliseconds.
 * Uses the `handler` of the latest render.
 */
export function useDebounced<T>(handler: ((value: T) => void) | undefined, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestHandler = useRef(handler);
  useEffect(() => {
    latestHandler.current = handler;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (value: T) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latestHandler.current?.(value), delay);
  };
}
