import { StyleSheet } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import {
  type FieldItems,
  type FieldOption,
  getOptionLabel,
  getOptionValue,
  normalizeOptions,
} from '../fields';
import { Dimensions, rounded, step } from '../theme';
import { TarvikModal, type TarvikModalProps } from './TarvikModal';

interface OptionsDialogProps extends Omit<TarvikModalProps, 'containerStyle' | 'children'> {
  items: FieldItems;
  onChangeSelection?: (option: FieldOption) => void;
}

export function OptionsDialog({ items, onChangeSelection, ...modal }: OptionsDialogProps) {
  const options = normalizeOptions(items);

  function selectOption(index: number) {
    const option = getOptionValue(index, options);
    if (!onChangeSelection || !option) return;
    onChangeSelection(option);
    modal.onDismiss?.();
  }

  return (
    <TarvikModal {...modal} containerStyle={styles.box}>
      {options.map((option, index) => (
        <BaseTarvikPressable
          key={option.value}
          accessibilityLabel={getOptionLabel(option)}
          onPress={() => selectOption(index)}
          containerStyle={rounded.xs}
          style={styles.row}
        >
          <TarvikText type="button" fontWeight="light">
            {getOptionLabel(option)}
          </TarvikText>
        </BaseTarvikPressable>
      ))}
    </TarvikModal>
  );
}

const styles = StyleSheet.create({
  box: { padding: step(1) },
  row: { minHeight: Dimensions.fieldHeight, justifyContent: 'center', padding: step(2) },
});
