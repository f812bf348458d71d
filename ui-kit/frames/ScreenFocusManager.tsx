import type { ReactNode } from 'react';

/** Manages the focus of a screen in browsers. Does nothing on Android. */
export const ScreenFocusManager = ({ children }: { children: ReactNode }) => children;
