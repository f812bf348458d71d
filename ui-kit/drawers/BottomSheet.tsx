import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion, useNativeDriver } from '../motion';
import { colors, Dimensions, radius } from '../theme';

export interface BottomSheetHandle {
  snapToIndex(index: number): void;
}

interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  visible: boolean;
  /** Shares of the screen's height, the lowest first. */
  snapPoints?: readonly number[];
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const DEFAULT_SNAP_POINTS = [0.25, 0.5];
// How far a flick carries on, in milliseconds of its speed.
const FLING = 120;

/** A sheet that lies over part of the screen and is dragged from height to height. */
export function BottomSheet({ visible, ...sheet }: BottomSheetProps) {
  return visible ? <DraggedSheet {...sheet} /> : null;
}

function DraggedSheet({
  ref,
  snapPoints = DEFAULT_SNAP_POINTS,
  onChange,
  style,
  children,
}: Omit<BottomSheetProps, 'visible'>) {
  const highest = Math.max(...snapPoints) * Dimensions.deviceHeight;
  const hidden = useRef(new Animated.Value(highest)).current;
  const index = useRef(0);
  // A drag goes on while the owner draws itself anew.
  const latest = useRef({ snapPoints, highest, onChange });
  latest.current = { snapPoints, highest, onChange };

  const { snapToIndex, responder } = useMemo(() => {
    const hiddenAt = (point: number) =>
      latest.current.highest - (latest.current.snapPoints[point] ?? 0) * Dimensions.deviceHeight;

    function snapToIndex(next: number) {
      if (latest.current.snapPoints[next] === undefined) return;
      if (next !== index.current) latest.current.onChange?.(next);
      index.current = next;
      const toValue = hiddenAt(next);
      if (prefersReducedMotion()) hidden.setValue(toValue);
      else Animated.spring(hidden, { toValue, bounciness: 0, useNativeDriver }).start();
    }

    function snapToNearest(position: number) {
      const distances = latest.current.snapPoints.map((_, point) => Math.abs(hiddenAt(point) - position));
      snapToIndex(distances.indexOf(Math.min(...distances)));
    }

    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 4 && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => hidden.setValue(Math.max(hiddenAt(index.current) + dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) => snapToNearest(hiddenAt(index.current) + dy + vy * FLING),
      onPanResponderTerminate: () => snapToIndex(index.current),
    });
    return { snapToIndex, responder };
  }, [hidden]);

  useImperativeHandle(ref, () => ({ snapToIndex }), [snapToIndex]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other heights move the sheet
  useEffect(() => snapToIndex(index.current), [snapToIndex, String(snapPoints)]);

  return (
    <Animated.View style={[styles.sheet, { height: highest, transform: [{ translateY: hidden }] }, style]}>
      <View {...responder.panHandlers} style={styles.grip}>
        <View style={styles.bar} />
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.WHITE,
    borderTopEndRadius: radius.xl,
    borderTopStartRadius: radius.xl,
    bottom: 0,
    boxShadow: '0px -4px 18px rgba(12, 21, 32, 0.15)',
    end: 0,
    position: 'absolute',
    start: 0,
  },
  // A browser would scroll the page and select its text instead.
  grip: { alignItems: 'center', padding: 10, touchAction: 'none', userSelect: 'none' } as ViewStyle,
  bar: { backgroundColor: colors.GRAY_02, borderRadius: 2, height: 4, width: 36 },
});
