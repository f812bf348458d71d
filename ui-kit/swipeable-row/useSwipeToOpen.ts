import { useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { motionDuration, useNativeDriver } from '../motion';
import { isRTL } from '../theme';

const THROW = 0.3;

/** Pulled towards the reading start, the row opens as far as its buttons are wide, and no further. */
export function useSwipeToOpen(width: number) {
  // How much of the buttons can be seen.
  const [seen] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(false);
  const isDragged = useRef(false);
  const direction = isRTL() ? 1 : -1;

  function open(isWanted = true) {
    setIsOpen(isWanted);
    const toValue = isWanted ? width : 0;
    Animated.timing(seen, { toValue, duration: motionDuration(180), useNativeDriver }).start();
  }

  const [responder] = useState(() => {
    let held = 0;
    const drawn = (dx: number) => Math.min(width, Math.max(0, held + dx * direction));
    function release(dx: number, vx: number) {
      open(Math.abs(vx) > THROW ? vx * direction > 0 : drawn(dx) > width / 2);
      // A mouse that is let go of clicks on what it has dragged.
      setTimeout(() => {
        isDragged.current = false;
      });
    }
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        isDragged.current = true;
        seen.stopAnimation((value) => {
          held = value;
        });
      },
      onPanResponderMove: (_, { dx }) => seen.setValue(drawn(dx)),
      onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => release(dx, 0),
    });
  });

  return {
    isOpen,
    open,
    wasDragged: () => isDragged.current,
    panHandlers: responder.panHandlers,
    translateX: Animated.multiply(seen, direction),
  };
}
