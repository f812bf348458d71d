import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { clampNumber, type FieldProps, TarvikFieldTitle, WithError } from '../fields';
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
  // An emptied box and the first digit of a number may say less than the minimum. Were that put in
  // their place, the next digit would follow it.
  const [unfinished, setUnfinished] = useState<string>();

  function report(number: number, text?: string) {
    setUnfinished(text === '' || number < minValue ? text : undefined);
    onChangeValue?.(clampNumber(number, minValue, maxValue));
  }

  return (
    <View style={containerStyle}>
      <WithError {...field}>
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
                onChange={(chosen) => report(chosen)}
              />
            </View>
          </View>
          <InternalTextInput
            ref={ref}
            accessibilityLabel={title}
            value={unfinished ?? String(value ?? 0)}
            onChangeText={(text) => report(Number(text), text)}
            onBlur={() => setUnfinished(undefined)}
            isCurrency
            keyboardType="number-pad"
            textAlign="center"
            background={background}
            disabled={disabled}
            customStyle={styles.box}
          />
        </View>
      </WithError>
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
