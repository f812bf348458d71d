import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import { useState } from 'react';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, RadioOptionsDrawer, TarvikButton } from '@/ui-kit';

interface SortButtonProps<Sort> {
  /** The first option is the default order. */
  options: readonly { label: TranslationKey; sort: Sort }[];
  onChange: (sort: Sort) => void;
}

export function SortButton<Sort>({ options, onChange }: SortButtonProps<Sort>) {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState(options[0]);
  const close = () => setIsOpen(false);
  return (
    <>
      <TarvikButton
        color="secondary"
        icon={ArrowUpDown}
        iconSize={22}
        iconColor={chosen === options[0] ? colors.GRAY_05 : colors.PRIMARY_07}
        accessibilityLabel={strings('filter_by')}
        onPress={() => setIsOpen(true)}
      />
      <RadioOptionsDrawer
        title={strings('filter_by')}
        visible={isOpen}
        onDismiss={close}
        items={options.map(({ label }, index) => ({ label: strings(label), value: index }))}
        defaultValue={0}
        onChangeValue={({ value }) => {
          const option = options[Number(value)];
          if (!option) return;
          setChosen(option);
          onChange(option.sort);
          close();
        }}
      />
    </>
  );
}
