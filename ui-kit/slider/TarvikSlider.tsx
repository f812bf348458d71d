import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { clampNumber, type FieldProps, TarvikFieldErrorMessage, TarvikFieldTitle } from '../fields';
import { InternalTextInput } from '../text-input';
import { Dimensions, getStorybookRtl, step as spacingStep } from '../theme';
import { SliderTrack } from './SliderTrack';

interface TarvikSliderProps extends FieldProps {
  ref?: Ref<TextInput>;
  value?: number;
  onChangeValue?: (value: number) => void;
  minValue?: number;
  maxValue?: number;
  step?: number;
}

export function TarvikSlider({
  ref,
  value,
  onChangeValue,
  minValue = 0,
  maxValue,
  step = 1,
  containerStyle,
  ...field
}: TarvikSliderProps) {
  const { title, disabled, background, forceRtlStorybook } = field;
  const report = (number: number) => onChangeValue?.(clampNumber(number, minValue, maxValue));

  return (
    <View style={containerStyle}>
      <View style={[styles.row, getStorybookRtl(forceRtlStorybook)]}>
        <View style={styles.slider}>
          <TarvikFieldTitle {...field} />
          <View style={disabled && styles.disabled}>
            <SliderTrack
              label={title}
              value={value ?? minValue}
              min={minValue}
              max={maxValue}
              step={step}
              disabled={disabled}
              inverted={forceRtlStorybook}
              onChange={report}
            />
          </View>
        </View>
        <InternalTextInput
          ref={ref}
          accessibilityLabel={title}
          value={String(value ?? 0)}
          onChangeText={(text) => report(Number.parseInt(text, 10) || 0)}
          keyboardType="number-pad"
          textAlign="center"
          background={background}
          disabled={disabled}
          customStyle={styles.box}
        />
      </View>
      <TarvikFieldErrorMessage {...field} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  disabled: { opacity: 0.5 },
  slider: { flex: 1, marginEnd: spacingStep(3) },
  box: {
    height: Dimensions.fieldHeight,
    paddingHorizontal: 4,
    width: Dimensions.fieldHeight * 1.4,
  },
});
