import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  BaseTarvikPressable,
  border,
  colors,
  getSize,
  rounded,
  spacing,
  TarvikText,
  type TarvikTextProps,
} from '@/ui-kit';

interface ServiceCardProps {
  title: string;
  icon?: ReactNode;
  onPress?: () => void;
  width?: number;
  height?: number;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconBackground?: string;
  titleProps?: Omit<TarvikTextProps, 'children'>;
}

export function ServiceCard({
  title,
  icon,
  onPress,
  width,
  height,
  backgroundColor = colors.WHITE,
  containerStyle,
  iconBackground = colors.GRAY_01,
  titleProps,
}: ServiceCardProps) {
  const size = width && height ? getSize(width, height) : undefined;
  return (
    <BaseTarvikPressable
      accessibilityLabel={title}
      accessibilityRole={onPress ? 'button' : 'text'}
      disabled={!onPress}
      onPress={onPress}
      containerStyle={[rounded.md, spacing.my1, { backgroundColor }, containerStyle]}
      style={styles.whole}
    >
      <View
        style={[
          styles.content,
          border.md,
          border.gray_2,
          rounded.md,
          spacing.pt3,
          spacing.pb2,
          spacing.px,
          // A minimum height, because a two-line title may need more space on a small phone.
          size && { width: size.width, minHeight: size.height },
        ]}
      >
        <View style={[rounded.sm, { backgroundColor: iconBackground }]}>{icon}</View>
        <TarvikText textAlign="center" type="caption-1" fontWeight="regular" {...titleProps}>
          {title}
        </TarvikText>
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  // All cards in a row have the same height.
  whole: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
});
