import { useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { kitText } from '../handle';
import { getMotionDuration, useNativeDriver } from '../motion';
import { colors, getBackgroundColor, isRTL } from '../theme';

interface ProgressBarProps {
  progress?: { value?: number; maxValue?: number };
  /** Fills the bar again and again, for tasks of unknown length. */
  indeterminate?: boolean;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, indeterminate, background, containerStyle }: ProgressBarProps) {
  const { value = 0, maxValue = 100 } = progress ?? {};
  if (maxValue === 0) throw new Error("maxValue can't be 0");

  const target = Math.min(Math.max(indeterminate ? 100 : value, 0), maxValue) / maxValue;
  const filled = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const easing = Easing.out(Easing.ease);
    const animation = indeterminate
      ? Animated.loop(Animated.timing(filled, { toValue: 1, duration: 10000, easing, useNativeDriver }))
      : Animated.timing(filled, {
          toValue: target,
          duration: getMotionDuration(300),
          easing,
          useNativeDriver,
        });
    animation.start();
    return () => animation.stop();
  }, [filled, target, indeterminate]);

  return (
    <View
      testID="ProgressBar"
      accessibilityRole="progressbar"
      aria-label={kitText(indeterminate ? 'loading' : 'progress')}
      aria-busy={indeterminate}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={indeterminate ? undefined : Math.round(target * 100)}
      style={[styles.track, getBackgroundColor(background), containerStyle]}
    >
      <Animated.View
        style={[styles.bar, { transformOrigin: isRTL() ? 'right' : 'left', transform: [{ scaleX: filled }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 3, overflow: 'hidden', width: '100%' },
  bar: { backgroundColor: colors.PRIMARY, height: 3, width: '100%' },
});
