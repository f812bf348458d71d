import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconComponent, IconTranslatorComponent, RipplePressable, TarvikText } from '../base';
import { Spinner } from '../progress';
import { colors, Dimensions, getStorybookRtl, radius, rounded, transparentColor } from '../theme';
import { useToastObstacle } from '../toasts/obstacles';
import type { ButtonStyle } from './buttonStyles';

export interface TarvikBaseButtonProps {
  title?: string;
  icon?: IconComponent;
  iconSize?: number;
  iconColor?: string;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Width, height, margins, background, and border. The corners can't be changed. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For screen readers, if the button shows only an icon. */
  accessibilityLabel?: string;
  testID?: string;
  forceRtlStorybook?: boolean;
  choosenStyle?: ButtonStyle;
  pressedStyle?: ButtonStyle;
}

export function TarvikBaseButton({
  title,
  icon,
  iconSize = 20,
  loading,
  disabled,
  onPress,
  containerStyle,
  accessibilityLabel = title,
  testID,
  forceRtlStorybook,
  choosenStyle: { color = colors.BLACK, ...boxStyle } = {},
  pressedStyle,
  iconColor = color,
}: TarvikBaseButtonProps) {
  const obstacleRef = useToastObstacle();
  const getBarStyle = (pressed: boolean) => [
    styles.bar,
    boxStyle,
    pressed && pressedStyle,
    disabled && styles.disabled,
    containerStyle,
    styles.clipped,
  ];

  return (
    <RipplePressable
      ref={obstacleRef}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      // Disables the button while loading instead of replacing it, so that it keeps the focus.
      disabled={disabled || loading}
      aria-busy={loading}
      onPress={onPress}
      // Fades the button as a whole. Otherwise, Android fades its background and title one by one, and the
      // title of a disabled button is nearly invisible.
      needsOffscreenAlphaCompositing
      rippleColor={transparentColor(String(boxStyle.borderColor ?? colors.BLACK), 0.2)}
      style={({ pressed }) => getBarStyle(pressed)}
    >
      {loading ? (
        <Spinner size={24} color={color} />
      ) : (
        <View style={[styles.content, getStorybookRtl(forceRtlStorybook)]}>
          <IconTranslatorComponent icon={icon} iconSize={iconSize} iconColor={iconColor} />
          {icon && title ? <View style={styles.gap} /> : null}
          {title ? (
            <TarvikText type="button" color={color} textAlign="center" customStyle={styles.title}>
              {title}
            </TarvikText>
          ) : null}
        </View>
      )}
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderRadius: radius.sm,
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: Dimensions.fieldHeight,
    paddingHorizontal: 8,
  },
  clipped: { overflow: 'hidden', ...rounded.sm },
  disabled: { opacity: 0.5 },
  // Lets a long title continue on a second line.
  content: { alignItems: 'center', flexShrink: 1 },
  gap: { width: 8 },
  title: { flexShrink: 1 },
});
