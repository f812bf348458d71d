import { StyleSheet, View } from 'react-native';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  getOptionLabel,
  getOptionValue,
  StackedField,
  useChosenIndex,
} from '../fields';
import { getStorybookRtl } from '../theme';
import { TarvikOptionButton } from './TarvikOptionButton';

interface TarvikOptionsGroupProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  onChangeSelection?: (option: FieldOption) => void;
  testID?: string;
}

export function TarvikOptionsGroup({
  items,
  value,
  onChangeSelection,
  testID,
  ...field
}: TarvikOptionsGroupProps) {
  const { options, chosen, setChosen } = useChosenIndex(items, value);

  function press(index: number) {
    if (index === chosen) return;
    setChosen(index);
    const option = getOptionValue(index, options);
    if (option) onChangeSelection?.(option);
  }

  return (
    <StackedField {...field}>
      <View
        role="radiogroup"
        aria-label={field.title}
        style={[styles.row, getStorybookRtl(field.forceRtlStorybook)]}
      >
        {options.map((option, index) => (
          <TarvikOptionButton
            key={String(option.value)}
            {...field}
            title={getOptionLabel(option)}
            isSelected={index === chosen}
            lastElement={index === options.length - 1}
            onPress={() => press(index)}
            testID={testID && `${testID}-${index}`}
          />
        ))}
      </View>
    </StackedField>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
});
