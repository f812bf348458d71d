import CalendarRange from 'lucide-react-native/icons/calendar-range';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { showIdentityRequiredDialog } from '@/app/components/auth/identity';
import { appConfig } from '@/app/core/config';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, rounded, spacing, TarvikText } from '@/ui-kit';
import { ServiceIntro } from './ServiceIntro';

const StepNumber = ({ order }: { order: number }) => (
  <View style={styles.number}>
    <TarvikText type="body-3" fontWeight="semiBold" color={colors.WHITE} allowFontScaling={false}>
      {order}
    </TarvikText>
  </View>
);

export function RNPLUserIntroScreen() {
  const { listing } = useAppRoute<'RNPLUserIntroScreen'>().params;
  const { navigate } = useAppNavigation();
  const { user, isIamVerified } = useUser();

  function start() {
    if (!user) return navigate('LoginScreen', { returnToListing: listing });
    if (isIamVerified) return navigate('RNPLApplicationFormScreen', { listing });
    const settings = { returnTo: 'ListingScreen', returnToParams: { listing } } as const;
    showIdentityRequiredDialog(settings, strings('iam_dialog_description'));
  }

  return (
    <AppLayout headerText={strings('monthy_payments')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={spacing.p4}>
        <ServiceIntro
          icon={CalendarRange}
          description="rnpl_user_description"
          heading="rnpl_service_how"
          lines={['rnpl_user_step_1', 'rnpl_user_step_2', 'rnpl_user_step_3']}
          renderMark={(order) => <StepNumber order={order} />}
          helpUrl={appConfig.rnplUserHelpUrl}
        />
      </ScrollView>
      <SubmitButton title={strings('rnpl_start')} onPress={start} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  number: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.BLUE,
    ...rounded.circle,
  },
});
