import { useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getWindowScale } from '@/platform/window';
import { getMotionDuration, useNativeDriver } from '../motion';
import { isRTL } from '../theme';

const FLING_VELOCITY = 0.3;

/**
 * Opens a row when the user swipes the row to the left in English, or to the right in Arabic. An open row
 * shows all of its buttons.
 */
export function useSwipeToOpen(buttonsWidth: number) {
  // Width of the visible part of the buttons.
  const [visibleWidth] = useState(() => new Animated.Value(0));
  const [isOpen, setIsOpen] = useState(false);
  const isDragged = useRef(false);
  const direction = isRTL() ? 1 : -1;

  function open(shouldOpen = true) {
    setIsOpen(shouldOpen);
    const toValue = shouldOpen ? buttonsWidth : 0;
    Animated.timing(visibleWidth, { toValue, duration: getMotionDuration(180), useNativeDriver }).start();
  }

  const [responder] = useState(() => {
    let dragStart = 0;
    const getVisibleWidth = (dx: number) =>
      Math.min(buttonsWidth, Math.max(0, dragStart + (dx * direction) / getWindowScale()));
    function release(dx: number, vx: number) {
      open(Math.abs(vx) > FLING_VELOCITY ? vx * direction > 0 : getVisibleWidth(dx) > buttonsWidth / 2);
      // After a drag with the mouse, the browser also sends a click. Reset `isDragged` only after this click,
      // so that the click doesn't count as a press on the row.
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
        visibleWidth.stopAnimation((value) => {
          dragStart = value;
        });
      },
      onPanResponderMove: (_, { dx }) => visibleWidth.setValue(getVisibleWidth(dx)),
      onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => release(dx, 0),
    });
  });

  return {
    isOpen,
    open,
    wasDragged: () => isDragged.current,
    panHandlers: responder.panHandlers,
    translateX: Animated.multiply(visibleWidth, direction),
  };
}
