/*
 * Asks a yes-or-no question before the license check. "Yes" leads to the screen where the license
 * link is entered. "No" opens a dialog that offers a registration page outside this screen. The
 * answer isn't stored, so the question appears again on the next visit.
 */
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, showDialog, spacing, TarvikButton, TarvikText } from '@/ui-kit';

export function BMLConfirmationScreen() {
  const navigation = useAppNavigation();

  // Cancelling has no handler of its own, so the user stays on the question and can still answer
  // "yes".
  const offerRegistration = () =>
    showDialog({
      title: strings('bml_register_prompt'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('rate_dialog_cancel') },
        positive: {
          text: strings('agree'),
          // Agreeing also closes this screen, so the user doesn't come back to a question that is
          // already answered. `goBack` doesn't wait for the link to open.
          onPress: () => {
            openUrl(appConfig.bmlRegaUrl);
            navigation.goBack();
          },
        },
      },
    });

  return (
    <AppLayout headerText={strings('real_estate_activity_license')} backgroundColor={colors.GRAY_01}>
      <View style={[spacing.p4, styles.body]}>
        <TarvikText>{strings('bml_confirmation_prompt')}</TarvikText>
        <View style={styles.row}>
          <TarvikButton
            type="outline"
            title={strings('no')}
            onPress={offerRegistration}
            containerStyle={styles.half}
          />
          <TarvikButton
            type="outline"
            title={strings('yes')}
            onPress={() => navigation.navigate('BMLVerificationScreen')}
            containerStyle={styles.half}
          />
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
