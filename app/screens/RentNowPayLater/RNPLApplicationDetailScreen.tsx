import { skipToken, useQuery } from '@tanstack/react-query';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/app/api/payments';
import { AppLayout, LabelValueRow, SubmitButton } from '@/app/components';
import { useAppNavigation, useAppRoute, useCloseFormScreens } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { formatRiyals } from '@/app/domain';
import { useUserQueryKey } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, rounded, showDialog, TarvikCheckbox, TarvikText } from '@/ui-kit';
import { ApplicationListing } from './ApplicationListing';
import { ContactAdvertiserButtons } from './ContactAdvertiserButtons';

const applicationScreens = [
  'RNPLUserIntroScreen',
  'RNPLApplicationFormScreen',
  'RNPLApplicationDetailScreen',
] as const;

function EligibilityNotice({ isEligible }: { isEligible: boolean }) {
  const Icon = isEligible ? CircleCheck : TriangleAlert;
  return (
    <View style={[styles.notice, isEligible ? styles.good : styles.bad]}>
      <Icon width={24} height={24} color={isEligible ? colors.PRIMARY_07 : colors.YELLOW_07} />
      <TarvikText type="body-2" containerStyle={styles.text}>
        {strings(isEligible ? 'rnpl_good_financial' : 'rnpl_bad_financial')}
      </TarvikText>
    </View>
  );
}

export function RNPLApplicationDetailScreen() {
  const { params } = useAppRoute<'RNPLApplicationDetailScreen'>();
  const { listing, detail } = params;
  const { navigate, resetToMap } = useAppNavigation();
  const applicationFlow = useCloseFormScreens(applicationScreens);
  const [hasAgreed, setHasAgreed] = useState(false);
  const isEligible = detail.status === 'initiated';
  // The server doesn't report whether the down payment is paid, so the query cache stores it. All screens for
  // the same listing read this entry.
  const paidKey = useUserQueryKey(['isDownPaymentPaid', listing.id]);
  const { data: isPaid = false } = useQuery<boolean>({
    queryKey: paidKey,
    queryFn: skipToken,
    gcTime: Infinity,
  });

  const pay = () =>
    navigate('PaymentMethodScreen', {
      pkg: {
        value: detail.down_payment,
        type_id: transactionTypes.rentDownPayment,
        other: { rnpl_application_id: detail.id },
      },
      showWireTransfer: false,
      onPaid: () => queryClient.setQueryData(paidKey, true),
      onSuccess: () => {
        resetToMap();
        showDialog({
          message: strings('rnpl_downpayment_success'),
          isAppWide: true,
          cancelable: true,
          buttons: { positive: { text: strings('close') } },
        });
      },
    });
  const payment = { title: strings(isPaid ? 'payment_success' : 'pay_downpayment'), onPress: pay };
  // Tells the user that their application for paying the rent in installments was refused. Then closes the
  // application form and returns to the listing.
  const explainRefusal = () =>
    showDialog({
      message: strings('rnpl_bad_financial_error'),
      buttons: { positive: { text: strings('undo'), onPress: () => applicationFlow.end() } },
    });

  return (
    <AppLayout headerText={strings('financial_capability')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        <ApplicationListing listing={listing} />
        <EligibilityNotice isEligible={isEligible} />
        <View style={styles.heading}>
          <TarvikText type="subtitle-2" containerStyle={styles.text}>
            {strings('summary')}
          </TarvikText>
          <TarvikText
            type="body-2"
            pressableColor={colors.BLUE}
            onPress={() => navigate('RNPLPaymentsScheduleScreen', params)}
          >
            {strings('show_payment_schedule')}
          </TarvikText>
        </View>
        <View style={styles.card}>
          <LabelValueRow label={strings('total_annual_rent')} value={formatRiyals(detail.total_payment)} />
          <LabelValueRow
            label={strings('downpayment_value')}
            note={strings('include_first_last_month')}
            value={formatRiyals(detail.down_payment)}
          />
          <LabelValueRow
            label={strings('monthy_payment_amount')}
            value={formatRiyals(detail.monthly_payment)}
          />
        </View>
        <View style={[styles.notice, styles.hint]}>
          <View style={styles.text}>
            <TarvikText type="body-2" fontWeight="semiBold">
              {strings('rnpl_payment_worry')}
            </TarvikText>
            <TarvikText type="body-2">{strings('rnpl_payment_refund')}</TarvikText>
          </View>
        </View>
        <TarvikText type="subtitle-2">
          {strings('advertiser_info', { name: listing.user?.name ?? '' })}
        </TarvikText>
        <ContactAdvertiserButtons listingId={listing.id} />
        <TarvikCheckbox value={hasAgreed} onValueChange={setHasAgreed}>
          <TarvikText type="body-2">{strings('rnpl_agreement_user')}</TarvikText>
        </TarvikCheckbox>
      </ScrollView>
      <SubmitButton
        {...(isEligible ? payment : { title: strings('continue'), onPress: explainRefusal })}
        disabled={!hasAgreed || (isEligible && isPaid)}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  text: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { backgroundColor: colors.WHITE, paddingHorizontal: 14, paddingVertical: 6, ...rounded.md },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, ...rounded.md },
  good: { backgroundColor: colors.PRIMARY_01 },
  bad: { backgroundColor: colors.YELLOW_01 },
  hint: { backgroundColor: colors.BLUE_01 },
});
