import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, colors, type IconComponent, rounded, TarvikText } from '@/ui-kit';

interface ChoiceTileProps {
  icon?: IconComponent;
  /** Element to show instead of `icon`, such as a bank's initial. */
  customIcon?: ReactNode;
  title: string;
  isChosen: boolean;
  onPress: () => void;
  /** Extra content between the icon and the title. */
  children?: ReactNode;
}

/** Shows one radio option as a tile. Up to three tiles fit side by side. */
export const ChoiceTile = ({
  icon: Icon,
  customIcon,
  title,
  isChosen,
  onPress,
  children,
}: ChoiceTileProps) => (
  <BaseTarvikPressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    rippleColor={colors.PRIMARY_01}
    rippleForeground={false}
    containerStyle={[styles.tile, isChosen && styles.chosen]}
    style={styles.content}
  >
    {customIcon}
    {Icon && <Icon width={32} height={32} color={colors.PRIMARY} />}
    {children}
    <TarvikText
      type="body-2"
      fontWeight="regular"
      textAlign="center"
      numberOfLines={2}
      maxFontSizeMultiplier={1.2}
    >
      {title}
    </TarvikText>
  </BaseTarvikPressable>
);

const styles = StyleSheet.create({
  tile: {
    ...rounded.md,
    flex: 1,
    borderWidth: 2,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY_01 },
  content: { flexGrow: 1, minHeight: 95, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 6 },
});
