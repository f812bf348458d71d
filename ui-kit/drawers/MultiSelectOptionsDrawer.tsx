import { useState } from 'react';
import { useIsFieldLocked } from '../base';
import { InternalCheckbox } from '../choice';
import { type FieldOption, getOptionLabel, getOptionValues, normalizeOptions } from '../fields';
import { BottomDrawer } from './BottomDrawer';
import type { OptionsDrawerProps } from './RadioOptionsDrawer';
import { SheetRow, SheetRows } from './SheetRows';

interface MultiSelectOptionsDrawerProps extends OptionsDrawerProps {
  onChangeValue?: (options: FieldOption[]) => void;
}

/**
 * Drawer to select several options. Calls `onChangeValue` only when dismissed, with the options in the order
 * of selection.
 */
export function MultiSelectOptionsDrawer({
  items,
  onChangeValue,
  onDismiss,
  ...drawer
}: MultiSelectOptionsDrawerProps) {
  const isLocked = useIsFieldLocked();
  const options = normalizeOptions(items);
  const [selectedIndexes, setSelected] = useState<number[]>([]);

  const toggle = (index: number) =>
    setSelected((indexes) =>
      indexes.includes(index)
        ? indexes.filter((selectedIndex) => selectedIndex !== index)
        : [...indexes, index],
    );

  function dismiss() {
    if (!isLocked) onChangeValue?.(getOptionValues(selectedIndexes, options));
    onDismiss?.();
  }

  return (
    <BottomDrawer {...drawer} onDismiss={dismiss}>
      <SheetRows>
        {options.map((option, index) => (
          <SheetRow
            key={option.value}
            label={getOptionLabel(option)}
            role="checkbox"
            checked={selectedIndexes.includes(index)}
            onPress={() => toggle(index)}
            end={<InternalCheckbox controlledByParent value={selectedIndexes.includes(index)} />}
            forceRtlStorybook={drawer.forceRtlStorybook}
          />
        ))}
      </SheetRows>
    </BottomDrawer>
  );
}
