import type { ReactNode } from 'react';

/** Stands around the whole app. */
export function KitRoot({ children }: { children: ReactNode }) {
  return children;
}
