import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import { type FieldProps, shouldShowError, useErrorAccessibilityProps } from '../fields';
import { colors, Dimensions, getBackgroundColor, radius } from '../theme';

interface TarvikOptionButtonProps extends FieldProps {
  isSelected?: boolean;
  onPress?: () => void;
  lastElement?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function TarvikOptionButton({
  title,
  isSelected = false,
  onPress,
  disabled,
  background,
  lastElement,
  containerStyle,
  testID,
  forceRtlStorybook,
  ...error
}: TarvikOptionButtonProps) {
  const gap = lastElement ? 0 : 8;
  return (
    <PlainPressable
      {...useErrorAccessibilityProps()}
      testID={testID}
      role="radio"
      aria-checked={isSelected}
      aria-label={title}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.cell,
        getBackgroundColor(background),
        forceRtlStorybook ? { marginStart: gap } : { marginEnd: gap },
        (pressed || isSelected) && styles.chosen,
        shouldShowError(error) && styles.withError,
        disabled && styles.disabled,
        containerStyle,
      ]}
    >
      <TarvikText
        type="button"
        textAlign="center"
        numberOfLines={1}
        color={isSelected ? colors.PRIMARY : colors.GRAY_05}
      >
        {title}
      </TarvikText>
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    flex: 1,
    minHeight: Dimensions.fieldHeight,
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  chosen: { backgroundColor: colors.PRIMARY_01, borderColor: colors.PRIMARY_05 },
  withError: { borderColor: colors.RED },
  disabled: { opacity: 0.5 },
});
