import { useEffect, useRef, useState } from 'react';
import { type GestureResponderHandlers, PanResponder } from 'react-native';
import { isRTL } from '../theme';

const MIN_DISTANCE = 50;

/**
 * Returns gesture handlers that change the month. Swiping left shows the next month. In Arabic, the
 * directions are reversed: swiping right shows the next month.
 */
export function useSwipeToChangeMonth(
  enabled: boolean,
  changeMonth: (months: number) => void,
): GestureResponderHandlers | undefined {
  const latestChangeMonth = useRef(changeMonth);
  useEffect(() => {
    latestChangeMonth.current = changeMonth;
  });

  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
      // Keeps the gesture, because the screen around the calendar may also react to horizontal swipes.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) < MIN_DISTANCE) return;
        const towardsStart = isRTL() ? dx > 0 : dx < 0;
        latestChangeMonth.current(towardsStart ? 1 : -1);
      },
    }),
  );
  return enabled ? responder.panHandlers : undefined;
}
