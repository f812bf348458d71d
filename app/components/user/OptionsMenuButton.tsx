import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { strings, type TranslationKey } from '@/app/texts';
import { ActionSheet, ClickableIcon, colors } from '@/ui-kit';

export interface MenuEntry {
  label: TranslationKey;
  action: () => void;
}

/** Shows an options button that opens a menu, for example on a profile. */
export function OptionsMenuButton({ entries }: { entries: MenuEntry[] }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ClickableIcon
        icon={EllipsisVertical}
        size={28}
        color={colors.GRAY_06}
        accessibilityLabel={strings('options')}
        onPress={() => setIsOpen(true)}
      />
      <ActionSheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={strings('options')}
        items={entries.map(({ label, action }) => ({ label: strings(label), action }))}
      />
    </>
  );
}
