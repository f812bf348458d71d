import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FieldProps, StackedField } from '../fields';
import { getStorybookRtl } from '../theme';
import { TarvikOptionButton } from './TarvikOptionButton';

const NONE = -1;
const NUMBERS = [1, 2, 3, 4, 5, 6];
// Stands for itself and everything above.
const LAST_NUMBER = 6;

interface TarvikNumberOptionsProps extends FieldProps {
  value?: number | null;
  onChangeValue?: (value: number) => void;
  /** Label of the last cell. */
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
  const [chosen, setChosen] = useState(value ?? NONE);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (value) setChosen(value);
  }

  const report = useEffectEvent((number: number) => onChangeValue?.(number));
  useEffect(() => {
    if (chosen !== NONE) report(chosen);
  }, [chosen]);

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
            isSelected={number === chosen}
            lastElement={number === LAST_NUMBER}
            onPress={() => setChosen(number)}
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
  // Six of them are wider than a narrow column.
  cell: { flexBasis: 46, flexGrow: 0, flexShrink: 1, width: 46 },
});
