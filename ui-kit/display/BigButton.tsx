import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable, TarvikText } from '../base';
import { border, colors, getBackgroundColor, getSize, radius, rounded } from '../theme';

interface BigButtonProps {
  text?: string;
  /** The icon above the text. */
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  background?: string;
  width?: number;
  height?: number;
  iconContainerSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function BigButton({
  text,
  children,
  onPress,
  disabled,
  background,
  width = 104,
  height = 104,
  iconContainerSize = 40,
  containerStyle,
}: BigButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        getSize(width, height),
        rounded.sm,
        border.sm,
        border.gray_2,
        styles.tile,
        getBackgroundColor(background),
        pressed && styles.pressed,
        disabled && styles.disabled,
        containerStyle,
      ]}
    >
      <View
        style={[
          getSize(iconContainerSize, iconContainerSize),
          styles.icon,
          background === 'gray' && styles.whiteIcon,
        ]}
      >
        {children}
      </View>
      <TarvikText type="body-3" fontWeight="regular" color={colors.GRAY_07} textAlign="center">
        {text}
      </TarvikText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'space-evenly' },
  pressed: { backgroundColor: colors.PRIMARY_01 },
  disabled: { opacity: 0.5 },
  icon: {
    alignItems: 'center',
    backgroundColor: colors.GRAY_01,
    borderRadius: radius.sm,
    justifyContent: 'center',
  },
  whiteIcon: { backgroundColor: colors.WHITE },
});
