import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconDrawing, IconTranslatorComponent, RipplePressable, TarvikText } from '../base';
import { Spinner } from '../progress';
import { colors, Dimensions, getStorybookRtl, radius, rounded, transparentColor } from '../theme';
import { useToastObstacle } from '../toasts/obstacles';
import type { ButtonStyle } from './kinds';

export interface TarvikBaseButtonProps {
  title?: string;
  icon?: IconDrawing;
  iconSize?: number;
  iconColor?: string;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Width, height, margins, background and border; the corners stay. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For a button that shows an icon alone. */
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
  choosenStyle: { color = colors.BLACK, ...look } = {},
  pressedStyle,
  iconColor = color,
}: TarvikBaseButtonProps) {
  const place = useToastObstacle();
  const bar = (pressed: boolean) => [
    styles.bar,
    look,
    pressed && pressedStyle,
    disabled && styles.disabled,
    containerStyle,
    styles.clipped,
  ];

  return (
    <RipplePressable
      ref={place}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      // The same one while it is busy: another would not have the focus.
      disabled={disabled || loading}
      aria-busy={loading}
      onPress={onPress}
      rippleColor={transparentColor(String(look.borderColor ?? colors.BLACK), 0.2)}
      style={({ pressed }) => bar(pressed)}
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
  // A title too long for the bar goes on below.
  content: { alignItems: 'center', flexShrink: 1 },
  gap: { width: 8 },
  title: { flexShrink: 1 },
});
