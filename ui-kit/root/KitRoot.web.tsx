import type { ReactNode } from 'react';
import { installStyles } from './page.web';

installStyles();

/** Stands around the whole app. Loading it lays the page: fonts, frame, focus ring. */
export function KitRoot({ children }: { children: ReactNode }) {
  return children;
}
