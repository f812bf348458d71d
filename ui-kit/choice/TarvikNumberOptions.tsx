import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FieldProps, StackedField } from '../fields';
import { getStorybookRtl } from '../theme';
import { TarvikOptionButton } from './TarvikOptionButton';

const NONE = -1;
const NUMBERS = [1, 2, 3, 4, 5, 6];
// The last option means this number or more.
const LAST_NUMBER = 6;

interface TarvikNumberOptionsProps extends FieldProps {
  value?: number | null;
  onChangeValue?: (value: number) => void;
  /** Label of the last option, which means "6 or more". Defaults to the Arabic word for "more". */
  placeholder?: string;
  testID?: string;
}

export function TarvikNumberOptions({
  value,
  onChangeValue,
  placeholder,
  testID,
  ...field
}: TarvikNumberOptionsProps) {
  const [selectedNumber, setSelectedNumber] = useState(value ?? NONE);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (value) setSelectedNumber(value);
  }

  const report = useEffectEvent((number: number) => onChangeValue?.(number));
  useEffect(() => {
    if (selectedNumber !== NONE) report(selectedNumber);
  }, [selectedNumber]);

  return (
    <StackedField {...field}>
      <View
        role="radiogroup"
        aria-label={field.title}
        style={[styles.row, getStorybookRtl(field.forceRtlStorybook)]}
      >
        {NUMBERS.map((number) => (
          <TarvikOptionButton
            key={number}
            {...field}
            title={number === LAST_NUMBER ? placeholder || 'أكثر' : String(number)}
            isSelected={number === selectedNumber}
            lastElement={number === LAST_NUMBER}
            onPress={() => setSelectedNumber(number)}
            containerStyle={styles.cell}
            testID={testID && `${testID}-${number}`}
          />
        ))}
      </View>
    </StackedField>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  // Lets the cells shrink, because six cells don't fit into a narrow column.
  cell: { flexBasis: 46, flexGrow: 0, flexShrink: 1, width: 46 },
});
