import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, IconTranslatorComponent, TarvikText } from '../base';
import { BottomDrawer } from '../drawers';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  findOptionIndex,
  SideBySideField,
  StackedField,
  shouldShowError,
  useChosenIndex,
} from '../fields';
import {
  colors,
  Dimensions,
  getBackgroundColor,
  getStorybookRtl,
  radius,
  step,
  transparentColor,
} from '../theme';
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
  testID?: string;
}

export function TarvikDropdown({
  items,
  value,
  onChangeValue,
  placeholder,
  type,
  drawerTitle,
  confirmText = 'موافق',
  testID = 'Dropdown',
  ...field
}: TarvikDropdownProps) {
  const { options, chosen: committed, setChosen: setCommitted } = useChosenIndex(items, value);
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useState(committed);

  const chosen = options[committed];
  const { title, disabled, background, forceRtlStorybook } = field;

  function confirm() {
    const option = options[pending];
    if (option) {
      setCommitted(pending);
      onChangeValue?.(option);
    }
    setIsOpen(false);
  }

  const Field = type === 'horizontal' ? SideBySideField : StackedField;
  return (
    <Field {...field}>
      <BaseTarvikPressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={[title, chosen?.label ?? placeholder].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        rippleColor={transparentColor(colors.PRIMARY, 0.2)}
        containerStyle={[
          styles.box,
          getBackgroundColor(background),
          shouldShowError(field) && styles.withError,
          disabled && styles.disabled,
        ]}
        style={[styles.row, getStorybookRtl(forceRtlStorybook)]}
      >
        <TarvikText
          type="button"
          fontWeight="light"
          numberOfLines={1}
          adjustsFontSizeToFit={false}
          color={chosen ? colors.GRAY_05 : colors.GRAY_03}
          customStyle={styles.text}
        >
          {chosen?.label ?? placeholder}
        </TarvikText>
        <IconTranslatorComponent icon={ChevronDown} size={24} color={colors.PRIMARY} />
      </BaseTarvikPressable>
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={drawerTitle || title || ' '}
        confirmText={confirmText}
        onConfirm={confirm}
        testID={testID}
        forceRtlStorybook={forceRtlStorybook}
      >
        <View style={styles.wheel}>
          <TarvikWheelPicker
            items={options}
            value={chosen}
            onChangeValue={(option) => setPending(findOptionIndex(option, options))}
            accessibilityLabel={drawerTitle || title}
            testID={`TarvikDropdown-Picker-${testID}`}
          />
        </View>
      </BottomDrawer>
    </Field>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: Dimensions.fieldHeight,
  },
  withError: { borderColor: colors.RED_05 },
  disabled: { opacity: 0.5 },
  row: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: step(3),
  },
  text: { flex: 1, paddingHorizontal: step(1) },
  wheel: { paddingBottom: step(5) },
});
