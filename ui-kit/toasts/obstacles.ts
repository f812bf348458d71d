import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useIsCurrentScreen } from '../handle';

/** From the window's upper edge. */
export interface Span {
  top: number;
  bottom: number;
}

// The function tells whether the view's screen is the one on top: those below keep their places.
const obstacles = new Map<View, () => boolean>();

/** The ref of what toasts must not cover: a button, a bar at the foot of a page. */
export function useToastObstacle() {
  const view = useRef<View>(null);
  const isCurrentScreen = useIsCurrentScreen();
  const isCurrent = useRef(isCurrentScreen);
  isCurrent.current = isCurrentScreen;
  // Each time, for the view may be another one.
  useEffect(() => {
    const { current } = view;
    if (!current) return;
    obstacles.set(current, () => isCurrent.current());
    return () => {
      obstacles.delete(current);
    };
  });
  return view;
}

export const measure = (view: View) =>
  new Promise<Span>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

export const measureObstacles = () =>
  Promise.all([...obstacles].filter(([, isCurrent]) => isCurrent()).map(([view]) => measure(view)));
