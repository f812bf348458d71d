import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getWindowScale } from '@/platform/window';
import { getMotionDuration, useNativeDriver } from '../motion';

// Minimum speed of a fling that changes the slide, in dp per millisecond.
const FLING_VELOCITY = 0.3;
// Minimum drag that changes the slide, as a fraction of its width.
const MIN_DRAG = 0.15;

interface SwipeableCarouselOptions {
  /** Limits a step number to the existing slides, unless the carousel is a loop. */
  clampStep: (step: number) => number;
  width: number;
  /** 1 if the next slide is on the right, -1 if it is on the left. */
  direction: 1 | -1;
  duration: number;
}

/**
 * Animates the carousel and handles swipes. `targetStep` changes when an animation starts, `currentStep` when
 * it ends. `moveBy` counts from `targetStep`, so that two quick swipes move two slides.
 */
export function useSwipeableCarousel({ clampStep, width, direction, duration }: SwipeableCarouselOptions) {
  const [position] = useState(() => new Animated.Value(0));
  const [currentStep, setCurrentStep] = useState(0);
  const [targetStep, setTargetStep] = useState(0);
  const [isDragged, setIsDragged] = useState(false);

  function moveBy(steps: number) {
    const next = clampStep(targetStep + steps);
    setTargetStep(next);
    Animated.timing(position, {
      toValue: next,
      duration: getMotionDuration(duration),
      useNativeDriver,
    }).start(({ finished }) => finished && setCurrentStep(next));
  }

  // Slide position when the drag began. Undefined until `stopAnimation` reports it.
  const dragStart = useRef<number>(undefined);
  const toSteps = (dx: number) => (-direction * dx) / (width * getWindowScale());
  function drag(dx: number) {
    if (dragStart.current === undefined) return;
    position.setValue(Math.min(targetStep + 1, Math.max(targetStep - 1, dragStart.current + toSteps(dx))));
  }
  function release(dx: number, vx: number) {
    setIsDragged(false);
    if (Math.abs(vx) > FLING_VELOCITY) moveBy(Math.sign(toSteps(vx)));
    else moveBy(Math.abs(toSteps(dx)) > MIN_DRAG ? Math.sign(toSteps(dx)) : 0);
  }
  const handlers = useRef({ drag, release });
  useEffect(() => {
    handlers.current = { drag, release };
  });

  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        dragStart.current = undefined;
        position.stopAnimation((value) => {
          dragStart.current = value;
        });
        setIsDragged(true);
      },
      onPanResponderMove: (_, { dx }) => handlers.current.drag(dx),
      onPanResponderRelease: (_, { dx, vx }) => handlers.current.release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => handlers.current.release(dx, 0),
    }),
  );

  return { position, currentStep, targetStep, isDragged, moveBy, panHandlers: responder.panHandlers };
}
