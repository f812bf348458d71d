import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, type IconComponent, IconTranslatorComponent, TarvikText } from '../base';
import {
  colors,
  Dimensions,
  getBackgroundColor,
  getStorybookRtl,
  radius,
  step,
  transparentColor,
} from '../theme';
import { useErrorAccessibilityProps } from './fieldError';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

interface PickerBoxProps extends Omit<FieldProps, 'icon' | 'containerStyle'> {
  /** The selected value. */
  text?: string;
  placeholder?: string;
  icon: IconComponent;
  isOpen: boolean;
  onPress: () => void;
  /** Uses less space, for several boxes in one row. */
  isNarrow?: boolean;
  testID?: string;
}

/** Box that shows the selected value. Pressing it opens a drawer to select another value. */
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
  isNarrow,
  testID,
  ...error
}: PickerBoxProps) {
  const displayedText = text ?? placeholder;
  return (
    <BaseTarvikPressable
      {...useErrorAccessibilityProps()}
      testID={testID}
      accessibilityLabel={[...new Set([title, displayedText])].filter(Boolean).join(', ')}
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
      style={[styles.row, isNarrow && styles.narrowRow, getStorybookRtl(forceRtlStorybook)]}
    >
      <TarvikText
        type="button"
        fontWeight="light"
        numberOfLines={1}
        adjustsFontSizeToFit={false}
        maxFontSizeMultiplier={isNarrow ? 1 : undefined}
        color={text !== undefined ? colors.GRAY_05 : colors.GRAY_03}
        customStyle={[styles.text, isNarrow && styles.narrowText]}
      >
        {displayedText}
      </TarvikText>
      <IconTranslatorComponent icon={icon} size={isNarrow ? 18 : 24} color={colors.PRIMARY} />
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    minHeight: Dimensions.fieldHeight,
  },
  withError: { borderColor: colors.RED_05 },
  disabled: { opacity: 0.5 },
  row: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: step(3),
  },
  narrowRow: { paddingHorizontal: 2 },
  text: { flex: 1, minWidth: 0, paddingHorizontal: step(1) },
  narrowText: { paddingEnd: 0 },
});
