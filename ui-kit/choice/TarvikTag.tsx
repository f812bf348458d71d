import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getPressedStateProps, PlainPressable, TarvikText } from '../base';
import { colors, getBackgroundColor, shadows, step } from '../theme';

const SELECTED_COLORS = {
  primary: { strong: colors.PRIMARY, light: colors.PRIMARY_01 },
  secondary: { strong: colors.GRAY, light: colors.GRAY_01 },
  error: { strong: colors.RED, light: colors.RED_01 },
  attention: { strong: colors.YELLOW, light: colors.YELLOW_01 },
  assistant: { strong: colors.BLUE, light: colors.BLUE_01 },
};

interface TarvikTagProps {
  title?: string;
  isSelected?: boolean;
  onChangeToggle?: (isSelected: boolean) => void;
  /** "outline" for an outlined tag. Otherwise the tag is filled. */
  type?: string;
  size?: string;
  selectedColor?: keyof typeof SELECTED_COLORS;
  /** Shadow of the tag, unless `type` is "outline". */
  shadow?: keyof typeof shadows;
  background?: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function TarvikTag({
  title,
  isSelected = false,
  onChangeToggle,
  type,
  size,
  selectedColor = 'primary',
  shadow = 'xs',
  background,
  disabled,
  containerStyle,
  testID,
}: TarvikTagProps) {
  const { strong, light } = SELECTED_COLORS[selectedColor];
  const isOutlined = type === 'outline';
  const isSmall = size === 'small';
  const selectedTextColor = isOutlined ? strong : colors.WHITE;
  return (
    <PlainPressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={title}
      {...getPressedStateProps(isSelected)}
      disabled={disabled}
      onPress={() => onChangeToggle?.(!isSelected)}
      style={({ pressed }) => [
        styles.chip,
        isSmall && styles.small,
        getBackgroundColor(background),
        pressed && styles.pressed,
        disabled && styles.disabled,
        isOutlined ? styles.outlined : [isSelected && { backgroundColor: strong }, shadows[shadow]],
        containerStyle,
        isOutlined && isSelected && { backgroundColor: light, borderColor: strong },
      ]}
    >
      <TarvikText
        type={isSmall ? 'subtitle-3' : 'subtitle-2'}
        fontWeight="light"
        color={isSelected ? selectedTextColor : colors.GRAY_05}
      >
        {title}
      </TarvikText>
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: 19,
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: step(3),
  },
  small: { borderRadius: 18, minHeight: 36 },
  pressed: { backgroundColor: colors.PRIMARY_01 },
  disabled: { opacity: 0.5 },
  outlined: { borderColor: colors.GRAY_02, borderWidth: 1 },
});
