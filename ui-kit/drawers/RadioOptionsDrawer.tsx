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
  /** Read once, when the drawer is first placed. */
  defaultValue?: FieldOption['value'];
  onChangeValue?: (option: FieldOption) => void;
}

/** Reports every tap and stays open; the choice outlives closing. */
export function RadioOptionsDrawer({
  items,
  defaultValue,
  onChangeValue,
  ...drawer
}: RadioOptionsDrawerProps) {
  const options = normalizeOptions(items);
  const [selected, setSelected] = useState(() => findValueIndex(defaultValue, options));

  function choose(index: number) {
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
            checked={index === selected}
            onPress={() => choose(index)}
            end={<InternalRadioButton controlledByParent value={index === selected} />}
            forceRtlStorybook={drawer.forceRtlStorybook}
          />
        ))}
      </SheetRows>
    </BottomDrawer>
  );
}
