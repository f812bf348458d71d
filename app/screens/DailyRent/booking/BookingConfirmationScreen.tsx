import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/app/api/payments';
import { AppLayout, BottomContainer, useSubmit } from '@/app/components';
import { showDatesUnavailableDialog, useBookingDates } from '@/app/components/booking';
import { ListingSummary } from '@/app/components/listing';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { BankConfirmationNotice, usePaymentWithoutDuplicates } from '@/app/screens/Payments';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText, TarvikToast } from '@/ui-kit';
import { AgreementCheckbox } from './AgreementCheckbox';
import { StayTable } from './StayTable';
import { checkStayAndMarkPaymentStarted, getStayPaymentCallbacks } from './stayPayment';
import { usePayForStayFromWallet } from './usePayForStayFromWallet';

export function BookingConfirmationScreen() {
  const { params } = useAppRoute<'BookingConfirmationScreen'>();
  const { listing, checkInDate, checkOutDate } = params;
  const { goBack, navigate, resetToMap } = useAppNavigation();
  const { user } = useUser();
  const [isAccepted, setIsAccepted] = useState(true);

  const dates = { start_date: checkInDate?.timestamp, end_date: checkOutDate?.timestamp };
  const payload = { type: transactionTypes.dailyRentBooking, listing_id: listing.id, ...dates };
  const paymentCallbacks = getStayPaymentCallbacks(payload);
  const stay = useBookingDates({
    listingId: listing.id,
    checkInDate,
    checkOutDate,
    // Tells the user that the dates are no longer available, unless the user's own payment has reserved them.
    // While a wallet payment is running, shows nothing, because the payment will show its own result.
    onDateUnavailable: (mayBePaidByUser) =>
      payment.isPaid || (mayBePaidByUser && walletPayment.isPaying) || unavailableNotice.submit(),
    onNextSuccess: ({ discounted_price }) => {
      const value = discounted_price || price;
      navigate('PaymentMethodScreen', {
        listing,
        pkg: { name: strings('booking_date'), value, type_id: payload.type, other: dates },
        showWireTransfer: false,
        ...paymentCallbacks,
        objection: () => checkStayAndMarkPaymentStarted(value, payload, goBack),
      });
    },
  });
  const price = stay.calculatedPrice?.discounted_price ?? 0;
  const payment = usePaymentWithoutDuplicates(payload, price, paymentCallbacks);
  // Checks whether the user has already paid for these dates. If not, tells the user in a dialog that the
  // dates are taken. If the check fails, shows no dialog, because the user may have paid.
  const unavailableNotice = useSubmit(['showDatesUnavailableDialog', listing.id], async () => {
    if (!(await payment.checkAlreadyPaid())) showDatesUnavailableDialog(goBack);
  });
  // Before opening the card payment, checks whether an earlier payment has already booked the stay.
  const cardPayment = useSubmit(payment.submitKey, async () => {
    if (!(await payment.checkAlreadyPaid())) stay.onNext();
  });
  const walletPayment = usePayForStayFromWallet({ payment, payload, price, requireStay: stay.requireStay });
  const button = {
    disabled: !isAccepted || !price,
    loading: stay.isVerifyLoading || walletPayment.isPaying,
    containerStyle: styles.button,
  };

  return (
    <AppLayout headerText={strings('reservation_summary')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        {/* Leaves out the price for the dates of the map's search, because the user may have chosen others. */}
        <ListingSummary listing={{ ...listing, range_price: null }} disabled showRefresh={false} />
        <StayTable {...params} price={stay.calculatedPrice} isLoadingPrice={stay.isLoadingPrice} />
        <View style={styles.agreement}>
          <AgreementCheckbox value={isAccepted} onValueChange={setIsAccepted} />
        </View>
      </ScrollView>
      <BottomContainer style={styles.bar}>
        <TarvikText type="body-3">
          {strings('wallet_balance', { balance: numberWithCommas(convertPointsToSar(user?.points_balance)) })}
        </TarvikText>
        {payment.bankConfirmation && (
          <BankConfirmationNotice confirmation={payment.bankConfirmation} hasReturnButton />
        )}
        {payment.isPaid && (
          <>
            <TarvikToast type="tarvikSuccess" title={strings('payment_success')} />
            <TarvikButton title={strings('continue')} onPress={resetToMap} />
          </>
        )}
        {!payment.bankConfirmation && !payment.isPaid && (
          <View style={styles.buttons}>
            <TarvikButton
              {...button}
              type="outline"
              color="secondary"
              title={strings('pay_from_wallet')}
              onPress={walletPayment.pay}
            />
            <TarvikButton {...button} title={strings('pay_from_card')} onPress={cardPayment.submit} />
          </View>
        )}
      </BottomContainer>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  agreement: { padding: 16 },
  bar: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
