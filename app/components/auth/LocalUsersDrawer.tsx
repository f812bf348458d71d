import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { getUserImageUrl } from '@/app/state';
import { strings } from '@/app/texts';
import { credentials } from '@/platform/credentials';
import { BaseTarvikPressable, BottomDrawer, colors, TarvikText, toast } from '@/ui-kit';
import { TarvikImage } from '../TarvikImage';
import { type LocalUser, readSavedPassword } from './localUsers';
import { useLocalUsers } from './useLocalUsers';

interface LocalUsersDrawerProps {
  onPick: (phone: string, password?: string) => void;
}

export function LocalUsersDrawer({ onPick }: LocalUsersDrawerProps) {
  const { localUsers = [], isLocalUsersLoading } = useLocalUsers();
  const [visible, setVisible] = useState(false);
  const isCurrentScreen = useGetIsCurrentScreen();
  const hasUsers = localUsers.length > 0;

  useEffect(() => {
    if (isLocalUsersLoading || !hasUsers) return;
    const timer = setTimeout(() => isCurrentScreen() && setVisible(true), 500);
    return () => clearTimeout(timer);
  }, [isLocalUsersLoading, hasUsers, isCurrentScreen]);

  async function pick({ phone }: LocalUser) {
    if (!(await credentials.hasBiometrics())) {
      onPick(String(phone ?? ''));
      return setVisible(false);
    }
    const isOwner = await credentials.confirmIdentity(strings('identity_verification'), strings('cancel'));
    if (!isOwner || !phone) return;
    try {
      const password = await readSavedPassword(phone);
      if (password !== null) onPick(String(phone), password);
    } catch {
      toast({ type: 'error', body: strings('please_enter_your_info_again') });
    }
    setVisible(false);
  }

  return (
    <BottomDrawer
      visible={visible}
      title={strings('last_users')}
      onDismiss={() => setVisible(false)}
      scrollViewProps={{ contentContainerStyle: { paddingBottom: 16 } }}
    >
      {localUsers.map((user) => {
        const label = [user.name, user.phone].filter(Boolean).join(' - ');
        return (
          <BaseTarvikPressable
            key={user.phone}
            accessibilityRole="button"
            accessibilityLabel={label}
            onPress={() => pick(user)}
          >
            <View style={styles.row}>
              <TarvikImage source={{ uri: getUserImageUrl(user) }} style={styles.picture} />
              <TarvikText>{label}</TarvikText>
            </View>
          </BaseTarvikPressable>
        );
      })}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 10 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.GRAY_01 },
});
