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
  // Text of the input while it is empty or below the minimum. Showing the minimum instead would append the
  // next typed digit to the minimum.
  const [unfinishedText, setUnfinishedText] = useState<string>();

  function report(number: number, text?: string) {
    setUnfinishedText(text === '' || number < minValue ? text : undefined);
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
                onChange={(newValue) => report(newValue)}
              />
            </View>
          </View>
          <InternalTextInput
            ref={ref}
            accessibilityLabel={title}
            value={unfinishedText ?? String(value ?? 0)}
            onChangeText={(text) => report(Number(text), text)}
            onBlur={() => setUnfinishedText(undefined)}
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
