import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';

/** Explains that the campaign is on hold because the wallet has too few points. Has a button for a top-up. */
export function CampaignOnHoldNotice() {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.box}>
      <TarvikText type="body-3">{strings('campaign_on_hold')}</TarvikText>
      <TarvikButton
        type="outline"
        title={strings('topup')}
        onPress={() => navigate('AddWalletBalanceScreen')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, backgroundColor: colors.YELLOW_01, ...rounded.md },
});
