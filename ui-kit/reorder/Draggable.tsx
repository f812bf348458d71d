import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { motionDuration, useNativeDriver } from '../motion';
import { colors, isRTL, radius, shadows, step } from '../theme';
import { type Board, placeOf } from './board';

interface DraggableProps {
  board: Board;
  position: number;
  /** Where the finger is that holds this one. */
  finger?: Animated.ValueXY;
  children: ReactNode;
}

/** Slides to its place, or hangs on the finger and leaves its place marked. */
export function Draggable({ board, position, finger, children }: DraggableProps) {
  const { x, y } = placeOf(board, position);
  const [place] = useState(() => new Animated.ValueXY({ x, y }));

  useEffect(() => {
    const slide = Animated.timing(place, {
      toValue: { x, y },
      duration: motionDuration(160),
      useNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [place, x, y]);

  // A shift to the side counts from the left, whatever the reading direction.
  const side = isRTL() ? -1 : 1;
  const picture = <View style={[styles.picture, finger && styles.held]}>{children}</View>;
  return (
    <>
      <Animated.View
        style={[
          styles.cell,
          board.cell,
          { transform: [{ translateX: Animated.multiply(place.x, side) }, { translateY: place.y }] },
        ]}
      >
        {finger ? <View style={styles.gap} /> : picture}
      </Animated.View>
      {finger && (
        <Animated.View
          style={[
            styles.cell,
            styles.above,
            board.cell,
            {
              transform: [
                { translateX: Animated.multiply(Animated.subtract(finger.x, board.cell.width / 2), side) },
                { translateY: Animated.subtract(finger.y, board.cell.height / 2) },
              ],
            },
          ]}
        >
          {picture}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cell: { padding: step(1), position: 'absolute', start: step(2), top: step(2) },
  above: { zIndex: 1 },
  picture: { borderRadius: radius.sm, flex: 1, overflow: 'hidden' },
  held: { ...shadows.md, transform: [{ scale: 1.1 }] },
  gap: {
    borderColor: colors.PRIMARY,
    borderRadius: radius.sm,
    borderStyle: 'dashed',
    borderWidth: 2,
    flex: 1,
  },
});
