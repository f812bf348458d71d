import { useEffect, useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import { getWindowScale } from '@/platform/window';
import { useGetIsCurrentScreen } from '../handle';

/** Top and bottom of a view, measured from the top of the window. */
export interface VerticalSpan {
  top: number;
  bottom: number;
}

const obstacles = new Set<() => View | null>();

/**
 * Returns a ref for a view that toasts must not cover, such as a button or a bar at the bottom of a screen.
 */
export function useToastObstacle() {
  const view = useRef<View>(null);
  const isCurrentScreen = useGetIsCurrentScreen();
  useEffect(() => {
    // Returns null while another screen covers this screen. The view is still mounted then, but not visible.
    const getView = () => (isCurrentScreen() ? view.current : null);
    obstacles.add(getView);
    return () => {
      obstacles.delete(getView);
    };
  }, [isCurrentScreen]);
  return view;
}

export const measureVerticalSpan = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<VerticalSpan>((resolve) =>
    view.measureInWindow((left, top, width, height) => {
      // Ignores buttons on hidden tabs. These tabs are mounted to the left or right of the visible window.
      const isOutsideWindow = left + width <= 0 || left >= Dimensions.get('window').width;
      const scale = getWindowScale();
      resolve({ top: top / scale, bottom: (isOutsideWindow ? top : top + height) / scale });
    }),
  );

export const measureToastObstacles = () =>
  Promise.all([...obstacles].flatMap((getView) => getView() ?? []).map(measureVerticalSpan));
