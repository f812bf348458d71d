import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { TarvikText } from '../base';
import { type FieldProps, StackedField } from '../fields';
import { getStorybookRtl } from '../theme';
import { InternalTextInput } from './InternalTextInput';

interface NumberRange {
  min?: number;
  max?: number;
}

interface NumberRangeTextInputProps
  extends Pick<
    FieldProps,
    'title' | 'containerStyle' | 'errorMessage' | 'showErrorMessage' | 'forceRtlStorybook'
  > {
  minValue?: number | null;
  maxValue?: number | null;
  minPlaceholder?: string;
  maxPlaceholder?: string;
  onValueChange?: (range: NumberRange) => void;
}

function toNumber(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}

function toText(value: number | null | undefined): string {
  return value == null ? '' : String(value);
}

// Holds the text of a number input. While the user types, the parent passes the typed number back as `value`.
// Only a different number replaces the text, so that the text stays as the user typed it.
function useNumberText(value: number | null | undefined) {
  const [text, setText] = useState(toText(value));
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if ((value ?? undefined) !== toNumber(text)) setText(toText(value));
  }
  return [text, setText] as const;
}

export function NumberRangeTextInput({
  title,
  minValue,
  maxValue,
  minPlaceholder,
  maxPlaceholder,
  onValueChange,
  containerStyle,
  forceRtlStorybook,
  ...error
}: NumberRangeTextInputProps) {
  const [min, setMin] = useNumberText(minValue);
  const [max, setMax] = useNumberText(maxValue);
  const maxInput = useRef<TextInput>(null);

  const report = (minText: string, maxText: string) =>
    onValueChange?.({ min: toNumber(minText), max: toNumber(maxText) });

  const getInputLabel = (placeholder?: string) => [title, placeholder].filter(Boolean).join(' - ');

  return (
    <StackedField
      title={title}
      containerStyle={containerStyle}
      {...error}
      forceRtlStorybook={forceRtlStorybook}
    >
      <View style={[styles.row, getStorybookRtl(forceRtlStorybook)]}>
        <InternalTextInput
          isCurrency
          keyboardType="numeric"
          accessibilityLabel={getInputLabel(minPlaceholder)}
          placeholder={minPlaceholder}
          value={min}
          onChangeText={(text) => {
            setMin(text);
            report(text, max);
          }}
          nextInputRef={maxInput}
          {...error}
          customStyle={styles.side}
          forceRtlStorybook={forceRtlStorybook}
        />
        <TarvikText type="subtitle-2">{' - '}</TarvikText>
        <InternalTextInput
          ref={maxInput}
          isCurrency
          keyboardType="numeric"
          accessibilityLabel={getInputLabel(maxPlaceholder)}
          placeholder={maxPlaceholder}
          value={max}
          onChangeText={(text) => {
            setMax(text);
            report(min, text);
          }}
          {...error}
          customStyle={styles.side}
          forceRtlStorybook={forceRtlStorybook}
        />
      </View>
    </StackedField>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  side: { flex: 1 },
});
