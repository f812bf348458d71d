import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion, useNativeDriver } from '../motion';
import { colors, Dimensions, radius } from '../theme';

interface BottomSheetHandle {
  snapToIndex(index: number): void;
}

interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  visible: boolean;
  /** Heights as fractions of the screen height, starting with the lowest. */
  snapPoints?: readonly number[];
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const DEFAULT_SNAP_POINTS = [0.25, 0.5];
// After a fling, the sheet moves as far as its speed would take it in this many milliseconds.
const FLING_DURATION = 120;

/** Sheet at the bottom of the screen. Users drag it between the heights given in `snapPoints`. */
export function BottomSheet({ visible, ...sheet }: BottomSheetProps) {
  return visible ? <DraggableSheet {...sheet} /> : null;
}

function DraggableSheet({
  ref,
  snapPoints = DEFAULT_SNAP_POINTS,
  onChange,
  style,
  children,
}: Omit<BottomSheetProps, 'visible'>) {
  const maxHeight = Math.max(...snapPoints) * Dimensions.deviceHeight;
  const hiddenHeight = useRef(new Animated.Value(maxHeight)).current;
  const index = useRef(0);
  // The latest props, for gesture handlers that are created only once.
  const latest = useRef({ snapPoints, maxHeight, onChange });
  latest.current = { snapPoints, maxHeight, onChange };

  const { snapToIndex, responder } = useMemo(() => {
    const getHiddenHeight = (point: number) =>
      latest.current.maxHeight - (latest.current.snapPoints[point] ?? 0) * Dimensions.deviceHeight;

    function snapToIndex(next: number) {
      if (latest.current.snapPoints[next] === undefined) return;
      if (next !== index.current) latest.current.onChange?.(next);
      index.current = next;
      const toValue = getHiddenHeight(next);
      if (prefersReducedMotion()) hiddenHeight.setValue(toValue);
      else Animated.spring(hiddenHeight, { toValue, bounciness: 0, useNativeDriver }).start();
    }

    function snapToNearest(position: number) {
      const distances = latest.current.snapPoints.map((_, point) =>
        Math.abs(getHiddenHeight(point) - position),
      );
      snapToIndex(distances.indexOf(Math.min(...distances)));
    }

    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 4 && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_, { dy }) =>
        hiddenHeight.setValue(Math.max(getHiddenHeight(index.current) + dy, 0)),
      onPanResponderRelease: (_, { dy, vy }) =>
        snapToNearest(getHiddenHeight(index.current) + dy + vy * FLING_DURATION),
      onPanResponderTerminate: () => snapToIndex(index.current),
    });
    return { snapToIndex, responder };
  }, [hiddenHeight]);

  useImperativeHandle(ref, () => ({ snapToIndex }), [snapToIndex]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves the sheet when the snap points change
  useEffect(() => snapToIndex(index.current), [snapToIndex, String(snapPoints)]);

  return (
    <Animated.View
      style={[styles.sheet, { height: maxHeight, transform: [{ translateY: hiddenHeight }] }, style]}
    >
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
  // Prevents browsers from scrolling the page or selecting text during a drag.
  grip: { alignItems: 'center', padding: 10, touchAction: 'none', userSelect: 'none' } as ViewStyle,
  bar: { backgroundColor: colors.GRAY_02, borderRadius: 2, height: 4, width: 36 },
});
