import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomDrawer } from '../drawers';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  findOptionIndex,
  PickerBox,
  SideBySideField,
  StackedField,
  useOptionSelection,
} from '../fields';
import { kitText } from '../handle';
import { step } from '../theme';
import { TarvikWheelPicker } from '../wheel-picker';

interface TarvikDropdownProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  onChangeValue?: (option: FieldOption) => void;
  placeholder?: string;
  /** "horizontal" puts the title beside the control. */
  type?: string;
  drawerTitle?: string;
  confirmText?: string;
  /** Uses less space, for several dropdowns in one row. */
  isNarrow?: boolean;
  testID?: string;
}

export function TarvikDropdown({
  items,
  value,
  onChangeValue,
  placeholder,
  type,
  drawerTitle,
  confirmText = kitText('ok'),
  isNarrow,
  testID = 'Dropdown',
  ...field
}: TarvikDropdownProps) {
  const { options, selectedIndex, selectIndex } = useOptionSelection(items, value, onChangeValue);
  const [isOpen, setIsOpen] = useState(false);
  const [pendingIndex, setPendingIndex] = useState(selectedIndex);

  function confirm() {
    if (pendingIndex >= 0) selectIndex(pendingIndex);
    setIsOpen(false);
  }

  const Field = type === 'horizontal' ? SideBySideField : StackedField;
  return (
    <Field {...field}>
      <PickerBox
        {...field}
        isNarrow={isNarrow}
        title={drawerTitle || field.title}
        testID={testID}
        text={options[selectedIndex]?.label}
        placeholder={placeholder}
        icon={ChevronDown}
        isOpen={isOpen}
        onPress={() => setIsOpen(true)}
      />
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={drawerTitle || field.title || ' '}
        confirmText={confirmText}
        onConfirm={confirm}
        testID={testID}
        forceRtlStorybook={field.forceRtlStorybook}
      >
        <View style={styles.wheel}>
          <TarvikWheelPicker
            items={options}
            value={options[selectedIndex]}
            onChangeValue={(option) => setPendingIndex(findOptionIndex(option, options))}
            accessibilityLabel={drawerTitle || field.title}
            testID={`TarvikDropdown-Picker-${testID}`}
          />
        </View>
      </BottomDrawer>
    </Field>
  );
}

const styles = StyleSheet.create({
  wheel: { paddingBottom: step(5) },
});
