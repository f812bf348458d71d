import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, Text, type TextStyle, View } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';
import { getMotionDuration } from '../motion';
import { colors, fontFamilyMapping } from '../theme';

// Removes the `collapsable` prop, which `Animated` adds and SVG elements don't support.
const Arc = ({ collapsable: _, ...circle }: CircleProps & { collapsable?: boolean }) => (
  <Circle {...circle} />
);
const AnimatedArc = Animated.createAnimatedComponent(Arc);

interface TarvikCircularProgressProps {
  value: number;
  maxValue: number;
  /** Outer diameter of the ring, despite the name. */
  radius: number;
  borderWidth: number;
  color?: string;
  bgColor?: string;
  valuePrefix?: string;
  valueSuffix?: string;
  valueTextStyle?: TextStyle;
}

export function TarvikCircularProgress({
  value,
  maxValue,
  radius: size,
  borderWidth,
  color = colors.PRIMARY,
  bgColor = colors.GRAY_02,
  valuePrefix,
  valueSuffix,
  valueTextStyle,
}: TarvikCircularProgressProps) {
  const filled = useRef(new Animated.Value(0)).current;
  // Limits the ring to one full turn.
  const target = maxValue > 0 ? Math.min(Math.max(value / maxValue, 0), 1) : 0;

  useEffect(() => {
    const animation = Animated.timing(filled, {
      toValue: target,
      duration: getMotionDuration(500),
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [filled, target]);

  const middle = size / 2;
  const ring = {
    cx: middle,
    cy: middle,
    r: (size - borderWidth) / 2,
    strokeWidth: borderWidth,
    fill: 'none',
  };
  const length = 2 * Math.PI * ring.r;

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      aria-label={`${valuePrefix ?? ''}${value}${valueSuffix ?? ''}`}
      style={[styles.box, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} stroke={bgColor} />
        <AnimatedArc
          {...ring}
          stroke={color}
          strokeDasharray={[length, length]}
          strokeDashoffset={filled.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
        />
      </Svg>
      <Text
        numberOfLines={1}
        style={[
          {
            color: colors.GRAY_07,
            fontFamily: fontFamilyMapping.medium,
            fontSize: size / 5,
            fontWeight: '300',
          },
          valueTextStyle,
        ]}
      >
        {valuePrefix}
        {value}
        {valueSuffix}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // Rotates the ring so that the arc starts at the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
