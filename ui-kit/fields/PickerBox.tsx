import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, type IconDrawing, IconTranslatorComponent, TarvikText } from '../base';
import {
  colors,
  Dimensions,
  getBackgroundColor,
  getStorybookRtl,
  radius,
  step,
  transparentColor,
} from '../theme';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

interface PickerBoxProps extends Omit<FieldProps, 'icon' | 'containerStyle'> {
  /** What is chosen. */
  text?: string;
  placeholder?: string;
  icon: IconDrawing;
  isOpen: boolean;
  onPress: () => void;
  testID?: string;
}

/** The box of a field whose value is chosen in a drawer. */
export function PickerBox({
  title,
  text,
  placeholder,
  icon,
  isOpen,
  onPress,
  disabled,
  background,
  forceRtlStorybook,
  testID,
  ...error
}: PickerBoxProps) {
  const shown = text ?? placeholder;
  return (
    <BaseTarvikPressable
      testID={testID}
      accessibilityLabel={[...new Set([title, shown])].filter(Boolean).join(', ')}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      rippleColor={transparentColor(colors.PRIMARY, 0.2)}
      containerStyle={[
        styles.box,
        getBackgroundColor(background),
        shouldShowError(error) && styles.withError,
        disabled && styles.disabled,
      ]}
      style={[styles.row, getStorybookRtl(forceRtlStorybook)]}
    >
      <TarvikText
        type="button"
        fontWeight="light"
        numberOfLines={1}
        adjustsFontSizeToFit={false}
        color={text !== undefined ? colors.GRAY_05 : colors.GRAY_03}
        customStyle={styles.text}
      >
        {shown}
      </TarvikText>
      <IconTranslatorComponent icon={icon} size={24} color={colors.PRIMARY} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: Dimensions.fieldHeight,
  },
  withError: { borderColor: colors.RED_05 },
  disabled: { opacity: 0.5 },
  row: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: step(3),
  },
  text: { flex: 1, paddingHorizontal: step(1) },
});
