import GripVertical from 'lucide-react-native/icons/grip-vertical';
import { use, useEffect, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsLocked } from '../base';
import { colors } from '../theme';
import { ReorderContext } from './ReorderFrame';

interface ReorderHandleProps {
  position: number;
  /** What is moved with it. */
  label: string;
}

// A finger that only presses moves nothing.
const PRESS = 4;

function useReordering() {
  const frame = use(ReorderContext);
  if (!frame) throw new Error('A handle needs a frame around it');
  return frame;
}

/** Dragged by finger or mouse; the arrow keys and a screen reader's actions move one place on. */
export function ReorderHandle({ position, label }: ReorderHandleProps) {
  const frame = useReordering();
  const isLocked = useIsLocked();
  const handle = useRef<View>(null);
  const keepsFocus = useRef(false);
  const latest = useRef({ frame, position, isLocked });
  latest.current = { frame, position, isLocked };

  function moveTo(to: number) {
    if (isLocked || to < 0 || to >= frame.count || to === position) return;
    keepsFocus.current = true;
    frame.move(position, to);
  }

  // A browser takes the focus from what changes its place in the page.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the position says that it has moved
  useEffect(() => {
    if (keepsFocus.current) handle.current?.focus();
    keepsFocus.current = false;
  }, [position]);

  function onKeyDown(event: { key: string; preventDefault: () => void }) {
    const places: Record<string, number> = {
      ArrowUp: position - 1,
      ArrowDown: position + 1,
      Home: 0,
      End: frame.count - 1,
    };
    const to = places[event.key];
    if (to === undefined) return;
    event.preventDefault();
    moveTo(to);
  }

  const [responder] = useState(() => {
    let isDragged = false;
    const end = (how: 'drop' | 'cancel') => () => {
      if (isDragged) latest.current.frame[latest.current.isLocked ? 'cancel' : how]();
      isDragged = false;
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.isLocked,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { moveX: x, moveY: y, dx, dy }) => {
        const { frame: current, position: held } = latest.current;
        if (isDragged) return current.drag({ x, y });
        isDragged = Math.hypot(dx, dy) > PRESS;
        if (isDragged) current.begin(held, { x, y });
      },
      onPanResponderRelease: end('drop'),
      onPanResponderTerminate: end('cancel'),
    });
  });

  return (
    <View
      ref={handle}
      accessible
      role="slider"
      aria-label={label}
      aria-disabled={isLocked}
      aria-valuemin={1}
      aria-valuemax={frame.count}
      aria-valuenow={position + 1}
      aria-valuetext={`${position + 1} / ${frame.count}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(position + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      tabIndex={0}
      {...{ onKeyDown }}
      {...responder.panHandlers}
      style={styles.handle}
    >
      <GripVertical size={22} color={colors.GRAY_04} />
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser would take the finger for its own scrolling.
  handle: {
    alignItems: 'center',
    alignSelf: 'stretch',
    cursor: 'grab',
    justifyContent: 'center',
    minHeight: 44,
    touchAction: 'none',
    userSelect: 'none',
    width: 44,
  } as unknown as ViewStyle,
});
