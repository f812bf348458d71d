import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { type IconComponent, IconTranslatorComponent, PlainPressable } from '../base';
import { type FieldProps, StackedField } from '../fields';
import { kitText } from '../handle';
import { InternalTextInput } from '../text-input';
import { colors, Dimensions, getStorybookRtl } from '../theme';

interface TarvikNumberInputProps extends FieldProps {
  value?: number;
  /** Also called once after the first render. */
  onChangeValue?: (value: number) => void;
  minValue?: number;
  /** 0 or undefined means no upper limit. */
  maxValue?: number;
  valueLabel?: string;
  /** For screen readers, if the field has no title. */
  accessibilityLabel?: string;
}

export function TarvikNumberInput({
  value = 1,
  onChangeValue,
  minValue = 0,
  maxValue,
  valueLabel,
  accessibilityLabel,
  ...field
}: TarvikNumberInputProps) {
  const [count, setCount] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setCount(value);
  }

  const report = useEffectEvent((number: number) => onChangeValue?.(number));
  useEffect(() => {
    report(count);
  }, [count]);

  const { title = accessibilityLabel, disabled, background, errorMessage, showErrorMessage } = field;
  const toText = (number: number) => (valueLabel ? `${number} ${valueLabel}` : String(number));
  const getButtonLabel = (action: 'decrease' | 'increase') =>
    [title, kitText(action)].filter(Boolean).join(', ');

  function changeCount(next: number) {
    setCount(next);
    AccessibilityInfo.announceForAccessibility(toText(next));
  }

  return (
    <StackedField {...field}>
      <InternalTextInput
        value={toText(count)}
        editable={false}
        accessibilityLabel={title}
        textAlign="center"
        background={background}
        disabled={disabled}
        errorMessage={errorMessage}
        showErrorMessage={showErrorMessage}
      />
      <View pointerEvents="box-none" style={[styles.buttons, getStorybookRtl(field.forceRtlStorybook)]}>
        <StepButton
          testID="minus"
          icon={Minus}
          label={getButtonLabel('decrease')}
          disabled={disabled}
          onPress={() => count - 1 >= minValue && changeCount(count - 1)}
        />
        <StepButton
          testID="plus"
          icon={Plus}
          label={getButtonLabel('increase')}
          disabled={disabled}
          onPress={() => (!maxValue || count + 1 <= maxValue) && changeCount(count + 1)}
        />
      </View>
    </StackedField>
  );
}

interface StepButtonProps {
  testID: string;
  icon: IconComponent;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

function StepButton({ icon, label, disabled, ...pressable }: StepButtonProps) {
  return (
    <PlainPressable
      {...pressable}
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={{ top: 2, bottom: 2 }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <IconTranslatorComponent icon={icon} size={24} color={colors.PRIMARY} opacity={disabled ? 0.5 : 1} />
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  buttons: {
    alignItems: 'center',
    height: Dimensions.fieldHeight,
    justifyContent: 'space-between',
    marginTop: -Dimensions.fieldHeight,
    zIndex: 1,
  },
  button: { paddingHorizontal: 9, paddingVertical: 10 * Dimensions.sizeRatio },
  pressed: { opacity: 0.5 },
});
