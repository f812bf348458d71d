import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Tag from 'lucide-react-native/icons/tag';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, getSize, Spacer, spacing, TarvikText } from '@/ui-kit';

interface SectionCardProps {
  title: string;
  description?: string;
  icon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  showArrow?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Text at the end of the row: on the left in Arabic, on the right in English. */
  leftText?: string;
  leftIcon?: ReactNode;
  striketrough?: boolean;
}

export function SectionCard({
  title,
  description,
  icon,
  onPress,
  disabled,
  width,
  height,
  style,
  showArrow,
  textStyle,
  leftText,
  leftIcon,
  striketrough,
}: SectionCardProps) {
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  const strikethroughStyle = striketrough && styles.struck;
  return (
    <BaseTarvikPressable
      accessibilityLabel={[title, description, leftText].filter(Boolean).join(', ')}
      onPress={onPress}
      disabled={disabled}
      containerStyle={style}
    >
      <View
        pointerEvents="none"
        style={[styles.row, spacing.p2, width && height ? getSize(width, height) : styles.tall]}
      >
        <View style={styles.group}>
          {icon}
          <Spacer width={8} />
          <View style={styles.texts}>
            <TarvikText type="body-3" fontWeight="regular" customStyle={[strikethroughStyle, textStyle]}>
              {title}
            </TarvikText>
            {description ? (
              <TarvikText type="caption-2" fontWeight="regular" customStyle={strikethroughStyle}>
                {description}
              </TarvikText>
            ) : null}
          </View>
        </View>
        {striketrough ? (
          <View style={styles.smallGap}>
            <Tag width={24} height={24} color={colors.GRAY_03} />
          </View>
        ) : null}
        {leftText ? (
          <>
            <View style={styles.filler} />
            <TarvikText type="body-3" fontWeight="regular" color={colors.PRIMARY}>
              {leftText}
            </TarvikText>
          </>
        ) : null}
        {showArrow ? (
          <View style={styles.gap}>
            <Arrow width={24} height={24} color={colors.GRAY_03} />
          </View>
        ) : null}
        {leftIcon ? <View style={styles.gap}>{leftIcon}</View> : null}
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  tall: { minHeight: getSize(336, 54).height },
  group: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
  texts: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
  filler: { flex: 1 },
  smallGap: { marginEnd: spacing.m1.margin },
  gap: { marginEnd: spacing.m3.margin },
});
