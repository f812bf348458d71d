import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { motionDuration, useNativeDriver } from '../motion';

// A slide goes when it is thrown, or pulled by this part of its width.
const THROW = 0.3;
const PULL = 0.15;

interface Slides {
  /** The number of slides on either side that a change can lead to. */
  clamp: (step: number) => number;
  width: number;
  /** 1 when the next slide lies on the right. */
  direction: 1 | -1;
  duration: number;
}

/**
 * `settled` is the slide at rest, `target` the one that the strip is on its way to. A push counts
 * from the target, so that two quick ones lead two slides on.
 */
export function useSlides({ clamp, width, direction, duration }: Slides) {
  const [position] = useState(() => new Animated.Value(0));
  const [settled, setSettled] = useState(0);
  const [target, setTarget] = useState(0);
  const [isDragged, setIsDragged] = useState(false);

  function move(steps: number) {
    const next = clamp(target + steps);
    setTarget(next);
    Animated.timing(position, { toValue: next, duration: motionDuration(duration), useNativeDriver }).start(
      ({ finished }) => finished && setSettled(next),
    );
  }

  // Where the finger took hold of the strip; the device tells it a moment later.
  const held = useRef<number>(undefined);
  const stepsOf = (dx: number) => (-direction * dx) / width;
  function drag(dx: number) {
    if (held.current === undefined) return;
    position.setValue(Math.min(target + 1, Math.max(target - 1, held.current + stepsOf(dx))));
  }
  function release(dx: number, vx: number) {
    setIsDragged(false);
    if (Math.abs(vx) > THROW) move(Math.sign(stepsOf(vx)));
    else move(Math.abs(stepsOf(dx)) > PULL ? Math.sign(stepsOf(dx)) : 0);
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
        held.current = undefined;
        position.stopAnimation((value) => {
          held.current = value;
        });
        setIsDragged(true);
      },
      onPanResponderMove: (_, { dx }) => handlers.current.drag(dx),
      onPanResponderRelease: (_, { dx, vx }) => handlers.current.release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => handlers.current.release(dx, 0),
    }),
  );

  return { position, settled, target, isDragged, move, panHandlers: responder.panHandlers };
}
