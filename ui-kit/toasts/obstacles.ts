import { useEffect, useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import { useIsCurrentScreen } from '../handle';

/** From the window's upper edge. */
export interface Span {
  top: number;
  bottom: number;
}

const obstacles = new Set<() => View | null>();

/** The ref of what toasts must not cover: a button, a bar at the foot of a page. */
export function useToastObstacle() {
  const view = useRef<View>(null);
  const isCurrentScreen = useIsCurrentScreen();
  useEffect(() => {
    // Screens below the one on top keep their places.
    const find = () => (isCurrentScreen() ? view.current : null);
    obstacles.add(find);
    return () => {
      obstacles.delete(find);
    };
  }, [isCurrentScreen]);
  return view;
}

export const measure = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<Span>((resolve) =>
    view.measureInWindow((left, top, width, height) => {
      // Another tab's page waits beside the window.
      const isBeside = left + width <= 0 || left >= Dimensions.get('window').width;
      resolve({ top, bottom: isBeside ? top : top + height });
    }),
  );

export const measureObstacles = () =>
  Promise.all([...obstacles].flatMap((find) => find() ?? []).map(measure));
