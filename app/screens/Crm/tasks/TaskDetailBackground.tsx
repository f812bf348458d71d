import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, rounded } from '@/ui-kit';

interface TaskDetailBackgroundProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const TaskDetailBackground = ({ children, style }: TaskDetailBackgroundProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    overflow: 'hidden',
    ...rounded.sm,
  },
});
