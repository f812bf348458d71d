import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import {
  BaseTarvikPressable,
  getMotionDuration,
  getSize,
  TarvikShadow,
  TarvikText,
  useToastObstacle,
} from '@/ui-kit';

export const circleSize = getSize(40, 40);
export const expandedSize = getSize(110, 40);

interface ExpandingButtonProps {
  label: string;
  isExpanded: boolean;
  color: string;
  backgroundColor: string;
  onPress: () => void;
  children: ReactNode;
}

/** Shows a round button that expands to show its label while `isExpanded` is true. */
export function ExpandingButton({
  label,
  isExpanded,
  color,
  backgroundColor,
  onPress,
  children,
}: ExpandingButtonProps) {
  const [progress] = useState(() => new Animated.Value(isExpanded ? 1 : 0));

  useEffect(() => {
    Animated.timing(progress, {
      toValue: isExpanded ? 1 : 0,
      duration: getMotionDuration(150),
      // The native driver can't animate the width.
      useNativeDriver: false,
    }).start();
  }, [isExpanded, progress]);

  const width = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [circleSize.width, expandedSize.width],
  });
  return (
    <TarvikShadow size="sm" containerStyle={styles.shape}>
      <BaseTarvikPressable
        ref={useToastObstacle()}
        containerStyle={styles.shape}
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onPress}
      >
        <Animated.View style={[styles.row, { width, backgroundColor }]}>
          <View style={styles.icon}>{children}</View>
          <Animated.View style={[styles.label, { opacity: progress }]}>
            <TarvikText type="caption-2" fontWeight="semiBold" color={color} numberOfLines={1}>
              {label}
            </TarvikText>
          </Animated.View>
        </Animated.View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  shape: { borderRadius: 180 },
  row: { height: circleSize.height, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  icon: { ...circleSize, alignItems: 'center', justifyContent: 'center' },
  label: { width: expandedSize.width - circleSize.width - 10 },
});
