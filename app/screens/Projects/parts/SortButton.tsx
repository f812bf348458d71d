import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import { useState } from 'react';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, RadioOptionsDrawer, TarvikButton } from '@/ui-kit';

interface SortButtonProps {
  /** The first option is the default order. */
  options: { label: TranslationKey; value: string }[];
  onChange: (value: string) => void;
}

export function SortButton({ options, onChange }: SortButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const defaultOrder = options[0]?.value;
  const [chosen, setChosen] = useState(defaultOrder);
  const close = () => setIsOpen(false);
  return (
    <>
      <TarvikButton
        color="secondary"
        icon={ArrowUpDown}
        iconSize={22}
        iconColor={chosen === defaultOrder ? colors.GRAY_05 : colors.PRIMARY_07}
        accessibilityLabel={strings('filter_by')}
        onPress={() => setIsOpen(true)}
      />
      <RadioOptionsDrawer
        title={strings('filter_by')}
        visible={isOpen}
        onDismiss={close}
        items={options.map(({ label, value }) => ({ label: strings(label), value }))}
        defaultValue={defaultOrder}
        onChangeValue={({ value }) => {
          setChosen(String(value));
          onChange(String(value));
          close();
        }}
      />
    </>
  );
}
