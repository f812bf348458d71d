import { StyleSheet, View } from 'react-native';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  StackedField,
  useOptionSelection,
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
  const { options, selectedIndex, selectIndex } = useOptionSelection(items, value, onChangeSelection);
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
            title={option.label}
            isSelected={index === selectedIndex}
            lastElement={index === options.length - 1}
            onPress={() => index !== selectedIndex && selectIndex(index)}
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
