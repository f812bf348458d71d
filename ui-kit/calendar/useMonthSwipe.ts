import { useEffect, useRef, useState } from 'react';
import { type GestureResponderHandlers, PanResponder } from 'react-native';
import { isRTL } from '../theme';

const MIN_DISTANCE = 50;

/** A swipe towards the reading start brings the next month. */
export function useMonthSwipe(
  enabled: boolean,
  move: (months: number) => void,
): GestureResponderHandlers | undefined {
  const latest = useRef(move);
  useEffect(() => {
    latest.current = move;
  });

  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
      // The page around it may be dragged sideways too.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) < MIN_DISTANCE) return;
        const towardsStart = isRTL() ? dx > 0 : dx < 0;
        latest.current(towardsStart ? 1 : -1);
      },
    }),
  );
  return enabled ? responder.panHandlers : undefined;
}
