import { useState } from 'react';
import { useIsLocked } from '../base';
import { InternalCheckbox } from '../choice';
import { type FieldOption, getOptionLabel, getOptionValues, normalizeOptions } from '../fields';
import { BottomDrawer } from './BottomDrawer';
import type { OptionsDrawerProps } from './RadioOptionsDrawer';
import { SheetRow, SheetRows } from './SheetRows';

interface MultiSelectOptionsDrawerProps extends OptionsDrawerProps {
  onChangeValue?: (options: FieldOption[]) => void;
}

/** Reports once, when it is dismissed, in the order of selection. */
export function MultiSelectOptionsDrawer({
  items,
  onChangeValue,
  onDismiss,
  ...drawer
}: MultiSelectOptionsDrawerProps) {
  const isLocked = useIsLocked();
  const options = normalizeOptions(items);
  const [selected, setSelected] = useState<number[]>([]);

  const toggle = (index: number) =>
    setSelected((others) =>
      others.includes(index) ? others.filter((other) => other !== index) : [...others, index],
    );

  function dismiss() {
    if (!isLocked) onChangeValue?.(getOptionValues(selected, options));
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
            checked={selected.includes(index)}
            onPress={() => toggle(index)}
            end={<InternalCheckbox controlledByParent value={selected.includes(index)} />}
            forceRtlStorybook={drawer.forceRtlStorybook}
          />
        ))}
      </SheetRows>
    </BottomDrawer>
  );
}
