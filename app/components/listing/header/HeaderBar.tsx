import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui-kit';
import { MAX_HEIGHT, PREVIEW_HEIGHT } from './sizes';

const EDGE = 5;
const SHADOW = 12;

export interface HeaderMotion {
  /** How far the page is scrolled. */
  y: Animated.Value;
  mediaHeight: Animated.Value;
}

/** Values that run from one end to the other while the pictures leave the screen. */
export function useHeaderMotion({ y, mediaHeight }: HeaderMotion) {
  const [progress] = useState(() => Animated.divide(y, mediaHeight));
  return (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolateRight: 'clamp' });
}

interface HeaderBarProps extends HeaderMotion {
  /** From the start: there are no pictures under it. */
  isOpaque?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white bar that comes down over a page when its pictures have gone. */
export function HeaderBar({ isOpaque, style, children, ...motion }: HeaderBarProps) {
  const follow = useHeaderMotion(motion);
  // Large texts make it higher.
  const [height, setHeight] = useState(MAX_HEIGHT);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        style,
        // Never a plain 1: Android would keep the value that it has animated last.
        { opacity: follow(isOpaque ? 1 : 0, 1), transform: [{ translateY: follow(-height - SHADOW, 0) }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 3,
    minHeight: MAX_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    // As high as the round buttons beside it.
    paddingTop: MAX_HEIGHT - PREVIEW_HEIGHT + EDGE,
    paddingBottom: EDGE,
    backgroundColor: colors.WHITE,
    boxShadow: `0 2px ${SHADOW - 2}px #0c152014`,
  },
});
