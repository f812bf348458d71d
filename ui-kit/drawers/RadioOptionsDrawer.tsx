import { useState } from 'react';
import { InternalRadioButton } from '../choice';
import {
  type FieldItems,
  type FieldOption,
  findValueIndex,
  getOptionLabel,
  getOptionValue,
  normalizeOptions,
} from '../fields';
import { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';
import { SheetRow, SheetRows } from './SheetRows';

export interface OptionsDrawerProps
  extends Pick<BottomDrawerProps, 'visible' | 'onDismiss' | 'title' | 'forceRtlStorybook'> {
  items: FieldItems;
}

interface RadioOptionsDrawerProps extends OptionsDrawerProps {
  /** Initially selected value. Later changes are ignored. */
  defaultValue?: FieldOption['value'];
  onChangeValue?: (option: FieldOption) => void;
}

/**
 * Drawer to select one option. Calls `onChangeValue` on every press, stays open, and remembers the selection
 * after closing.
 */
export function RadioOptionsDrawer({
  items,
  defaultValue,
  onChangeValue,
  ...drawer
}: RadioOptionsDrawerProps) {
  const options = normalizeOptions(items);
  const [selectedIndex, setSelected] = useState(() => findValueIndex(defaultValue, options));

  function selectOption(index: number) {
    setSelected(index);
    const option = getOptionValue(index, options);
    if (option) onChangeValue?.(option);
  }

  return (
    <BottomDrawer {...drawer}>
      <SheetRows>
        {options.map((option, index) => (
          <SheetRow
            key={option.value}
            label={getOptionLabel(option)}
            role="radio"
            checked={index === selectedIndex}
            onPress={() => selectOption(index)}
            end={<InternalRadioButton controlledByParent value={index === selectedIndex} />}
            forceRtlStorybook={drawer.forceRtlStorybook}
          />
        ))}
      </SheetRows>
    </BottomDrawer>
  );
}
