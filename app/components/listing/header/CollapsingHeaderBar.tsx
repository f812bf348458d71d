import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui-kit';
import { MAX_HEIGHT, PREVIEW_HEIGHT } from './sizes';

const EDGE = 5;
const SHADOW = 12;

export interface HeaderScroll {
  /** The scroll position of the screen. */
  y: Animated.Value;
  mediaHeight: Animated.Value;
}

/**
 * Returns a function `(from, to)` that creates an animated value. The value changes from `from` to `to` while
 * the photos scroll out of view.
 */
export function useHeaderScrollInterpolator({ y, mediaHeight }: HeaderScroll) {
  const [progress] = useState(() => Animated.divide(y, mediaHeight));
  return (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolateRight: 'clamp' });
}

interface CollapsingHeaderBarProps extends HeaderScroll {
  /** If true, the header is always visible. For screens without photos. */
  isOpaque?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows a white header that slides in while the photos scroll out of view. */
export function CollapsingHeaderBar({
  isOpaque,
  style,
  children,
  ...headerScroll
}: CollapsingHeaderBarProps) {
  const interpolateScroll = useHeaderScrollInterpolator(headerScroll);
  // Measured on the screen, because large font sizes make the header higher.
  const [height, setHeight] = useState(MAX_HEIGHT);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        style,
        // The opacity must always be an animated value. With a plain 1, Android would keep the last animated
        // value.
        {
          opacity: interpolateScroll(isOpaque ? 1 : 0, 1),
          transform: [{ translateY: interpolateScroll(-height - SHADOW, 0) }],
        },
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
    // Aligns the content with the round buttons next to the header.
    paddingTop: MAX_HEIGHT - PREVIEW_HEIGHT + EDGE,
    paddingBottom: EDGE,
    backgroundColor: colors.WHITE,
    boxShadow: `0 2px ${SHADOW - 2}px #0c152014`,
  },
});
