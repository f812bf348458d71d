import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BottomDrawer, FieldLock, TarvikButton, TarvikDropdown, TarvikTextInput } from '@/ui-kit';
import type { IcalLink } from './useIcalLinks';

interface AddIcalLinkDrawerProps {
  visible: boolean;
  onDismiss: () => void;
  onAdd: (link: IcalLink, onAdded: () => void) => void;
  isAdding: boolean;
}

export function AddIcalLinkDrawer({ visible, onDismiss, onAdd, isAdding }: AddIcalLinkDrawerProps) {
  // Kept while the drawer is closed.
  const [link, setLink] = useState('');
  useUnsavedInput(visible ? link : '');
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
            // A pasted address often ends in a blank.
            onChangeText={(text) => setLink(text.trim())}
          />
        </FieldLock>
        <TarvikButton title={strings('add')} disabled={!link || !platform} loading={isAdding} onPress={add} />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
