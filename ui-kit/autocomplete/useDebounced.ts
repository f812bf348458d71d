import { useEffect, useRef } from 'react';

/** One timer for the component's whole life; it calls the newest handler. */
export function useDebounced<T>(handler: ((value: T) => void) | undefined, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (value: T) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current?.(value), delay);
  };
}
