import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomTabsFiller, CardSection } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { CampaignButton } from '@/app/screens/Campaigns';
import { useFetchMsgCount, useUser } from '@/app/state';
import { getStatusBarHeight } from '@/platform/window';
import { colors } from '@/ui-kit';
import { AccountHeader } from './AccountHeader';
import { useAccountSections } from './useAccountSections';
import { WalletCard } from './WalletCard';

function Account() {
  const { fetchAuthState } = useUser();
  const { newMessagesCount, refetchCount } = useFetchMsgCount();
  const sections = useAccountSections();

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the screen mounts
  useEffect(() => {
    fetchAuthState();
    refetchCount();
  }, []);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <AccountHeader unread={newMessagesCount} />
        <WalletCard />
        <CampaignButton />
        {sections.map((section) => (
          <CardSection key={section.title} {...section} />
        ))}
        <BottomTabsFiller />
      </ScrollView>
    </View>
  );
}

export const AccountScreen = checkAuth(Account, 'AccountScreen');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY_01 },
  content: { gap: 12, paddingHorizontal: 12, paddingTop: (getStatusBarHeight() ?? 0) + 12 },
});
