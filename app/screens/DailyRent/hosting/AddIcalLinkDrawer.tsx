import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BottomDrawer, FieldLock, TarvikButton, TarvikDropdown, TarvikTextInput } from '@/ui-kit';
import type { IcalLink } from './useLoadAndAddIcalLinks';

interface AddIcalLinkDrawerProps {
  visible: boolean;
  onDismiss: () => void;
  onAdd: (link: IcalLink, onAdded: () => void) => void;
  isAdding: boolean;
}

export function AddIcalLinkDrawer({ visible, onDismiss, onAdd, isAdding }: AddIcalLinkDrawerProps) {
  // The entered link is kept while the sheet is closed.
  const [link, setLink] = useState('');
  useMarkUnsavedInput(visible ? link : '');
  const [platform, setPlatform] = useState<IcalLink['platform']>();

  const add = () => platform && onAdd({ link, platform }, onDismiss);

  return (
    <BottomDrawer visible={visible} onDismiss={onDismiss} title={strings('add_ical_link')}>
      <View style={styles.fields}>
        <FieldLock isLocked={isAdding}>
          <TarvikDropdown
            background="gray"
            title={strings('platform_name')}
            placeholder={strings('choose')}
            items={[
              { label: strings('airbnb'), value: 'AIRBNB' },
              { label: strings('gathern'), value: 'GATHERN' },
            ]}
            value={platform}
            onChangeValue={({ value }) => setPlatform(value as IcalLink['platform'])}
          />
          <TarvikTextInput
            background="gray"
            title={strings('ical_link')}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
            value={link}
            // A pasted link often ends with a space.
            onChangeText={(text) => setLink(text.trim())}
          />
        </FieldLock>
        <TarvikButton title={strings('add')} disabled={!link || !platform} loading={isAdding} onPress={add} />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
