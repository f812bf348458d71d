import { createContext, type ReactElement, type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, isRTL, step } from '../theme';
import { type Board, layOutBoard, positionAt } from './board';
import { Draggable } from './Draggable';

interface Point {
  x: number;
  y: number;
}

/** What the handles tell the frame; points are those of the whole window. */
export interface Reordering {
  count: number;
  move: (from: number, to: number) => void;
  begin: (position: number, finger: Point) => void;
  drag: (finger: Point) => void;
  drop: () => void;
  cancel: () => void;
}

export const ReorderContext = createContext<Reordering | undefined>(undefined);

interface ReorderFrameProps {
  /** What tells the items apart, in their order. */
  keys: string[];
  /** A small picture of an item; it fills what it is given. */
  draw: (position: number) => ReactElement;
  onMove: (from: number, to: number) => void;
  style?: StyleProp<ViewStyle>;
  /** Among them a `ReorderHandle` for each item. */
  children: ReactNode;
}

interface Drag {
  board: Board;
  from: number;
  to: number;
}

const MARGIN = step(2);

/**
 * Items of any height are put in order here: as long as one is dragged by its handle, all of them
 * lie small and side by side over the content.
 */
export function ReorderFrame({ keys, draw, onMove, style, children }: ReorderFrameProps) {
  const frame = useRef<View>(null);
  const [finger] = useState(() => new Animated.ValueXY());
  const [drag, setDrag] = useState<Drag>();
  const count = keys.length;

  // Read by the handles, whose gestures outlive a drawing.
  const state = useRef({ drag, origin: { x: 0, y: 0 }, last: undefined as Point | undefined, count, onMove });
  state.current = { ...state.current, count, onMove };

  const reordering = useMemo(() => {
    const show = (next?: Drag) => {
      if (!next) state.current.last = undefined;
      state.current.drag = next;
      setDrag(next);
    };
    const follow = (point: Point) => {
      // The finger goes on, or lets go, while the frame is still being measured.
      state.current.last = point;
      const { drag: held, origin } = state.current;
      if (!held) return;
      const fromLeft = point.x - origin.x;
      const x = isRTL() ? held.board.size.width - fromLeft : fromLeft;
      const y = point.y - origin.y;
      finger.setValue({ x, y });
      const to = positionAt(held.board, state.current.count, { x, y });
      if (to !== held.to) show({ ...held, to });
    };
    return {
      begin: (position: number, point: Point) => {
        state.current.last = point;
        if (!frame.current) return;
        frame.current.measureInWindow((left, top, width, height) => {
          const { last } = state.current;
          if (!last) return;
          const size = { width: width - 2 * MARGIN, height: height - 2 * MARGIN };
          state.current.origin = { x: left + MARGIN, y: top + MARGIN };
          show({ board: layOutBoard(state.current.count, size), from: position, to: position });
          follow(last);
        });
      },
      drag: follow,
      drop: () => {
        const { drag: held } = state.current;
        show();
        if (held && held.from !== held.to) state.current.onMove(held.from, held.to);
      },
      cancel: () => show(),
      move: (from: number, to: number) => state.current.onMove(from, to),
    };
  }, [finger]);

  const positionOf = ({ from, to }: Drag, position: number) => {
    if (position === from) return to;
    if (from < to && position > from && position <= to) return position - 1;
    return from > to && position >= to && position < from ? position + 1 : position;
  };

  return (
    <ReorderContext value={useMemo(() => ({ ...reordering, count }), [reordering, count])}>
      <View ref={frame} collapsable={false} style={style}>
        {children}
        {drag && (
          <View style={styles.board} aria-hidden>
            {keys.map((key, position) => (
              <Draggable
                key={key}
                board={drag.board}
                position={positionOf(drag, position)}
                finger={position === drag.from ? finger : undefined}
              >
                {draw(position)}
              </Draggable>
            ))}
          </View>
        )}
      </View>
    </ReorderContext>
  );
}

const styles = StyleSheet.create({
  board: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.GRAY_01,
    padding: MARGIN,
    pointerEvents: 'none',
  },
});
