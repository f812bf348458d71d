import type { ReactNode } from 'react';

/** Stands around each page. The focus is a browser's matter. */
export const PageFrame = ({ children }: { children: ReactNode }) => children;
