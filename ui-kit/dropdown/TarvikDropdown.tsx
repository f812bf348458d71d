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
  useChoice,
} from '../fields';
import { kitText } from '../handle';
import { step } from '../theme';
import { TarvikWheelPicker } from '../wheel-picker';

export interface TarvikDropdownProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  onChangeValue?: (option: FieldOption) => void;
  placeholder?: string;
  /** "horizontal" puts the title beside the control. */
  type?: string;
  drawerTitle?: string;
  confirmText?: string;
  /** For several boxes side by side. */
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
  const { options, chosen, choose } = useChoice(items, value, onChangeValue);
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useState(chosen);

  function confirm() {
    if (pending >= 0) choose(pending);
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
        text={options[chosen]?.label}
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
            value={options[chosen]}
            onChangeValue={(option) => setPending(findOptionIndex(option, options))}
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
