import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/app/api/payments';
import { AppLayout, BottomContainer, useSubmit } from '@/app/components';
import { explainUnavailable, useBookingDates } from '@/app/components/booking';
import { ListingSummary } from '@/app/components/listing';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { BankNotice, usePayment } from '@/app/screens/Payments';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText, TarvikToast } from '@/ui-kit';
import { AgreementCheckbox } from './AgreementCheckbox';
import { StayTable } from './StayTable';
import { objectToStay, staySeller } from './stayPayment';
import { useWalletPayment } from './useWalletPayment';

export function BookingConfirmationScreen() {
  const { params } = useAppRoute<'BookingConfirmationScreen'>();
  const { listing, checkInDate, checkOutDate } = params;
  const { goBack, navigate, resetToMap } = useAppNavigation();
  const { user } = useUser();
  const [isAccepted, setIsAccepted] = useState(true);

  const days = { start_date: checkInDate?.timestamp, end_date: checkOutDate?.timestamp };
  const payload = { type: transactionTypes.dailyRentBooking, listing_id: listing.id, ...days };
  const seller = staySeller(payload);
  const stay = useBookingDates({
    listingId: listing.id,
    checkInDate,
    checkOutDate,
    // A charge under way tells by itself whether it has taken the days.
    onDateUnavailable: (mayBeOwn) => payment.isPaid || (mayBeOwn && wallet.isPaying) || explain.submit(),
    onNextSuccess: ({ discounted_price }) => {
      const value = discounted_price || price;
      navigate('PaymentMethodScreen', {
        listing,
        pkg: { name: strings('booking_date'), value, type_id: payload.type, other: days },
        showWireTransfer: false,
        ...seller,
        objection: () => objectToStay(value, payload, goBack),
      });
    },
  });
  const price = stay.calculatedPrice?.discounted_price ?? 0;
  const payment = usePayment(payload, price, seller);
  // The guest's own payment may have taken the days, though its answer was lost. Where that cannot be
  // found out, nobody is sent away to book others.
  const explain = useSubmit(['explainUnavailable', listing.id], async () => {
    if (!(await payment.findPaid())) explainUnavailable(goBack);
  });
  // The stay's nights are taken, by an earlier try perhaps.
  const card = useSubmit(payment.orderKey, async () => {
    if (!(await payment.findPaid())) stay.onNext();
  });
  const wallet = useWalletPayment({ payment, payload, price, requireStay: stay.requireStay });
  const button = {
    disabled: !isAccepted || !price,
    loading: stay.isVerifyLoading || wallet.isPaying,
    containerStyle: styles.button,
  };

  return (
    <AppLayout headerText={strings('reservation_summary')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        <ListingSummary listing={listing} disabled showRefresh={false} />
        <StayTable {...params} price={stay.calculatedPrice} isLoadingPrice={stay.isLoadingPrice} />
        <View style={styles.agreement}>
          <AgreementCheckbox value={isAccepted} onValueChange={setIsAccepted} />
        </View>
      </ScrollView>
      <BottomContainer style={styles.bar}>
        <TarvikText type="body-3">
          {strings('wallet_balance', { balance: numberWithCommas(convertPointsToSar(user?.points_balance)) })}
        </TarvikText>
        {payment.question && <BankNotice question={payment.question} hasWayBack />}
        {payment.isPaid && (
          <>
            <TarvikToast type="tarvikSuccess" title={strings('payment_success')} />
            <TarvikButton title={strings('continue')} onPress={resetToMap} />
          </>
        )}
        {!payment.question && !payment.isPaid && (
          <View style={styles.buttons}>
            <TarvikButton
              {...button}
              type="outline"
              color="secondary"
              title={strings('pay_from_wallet')}
              onPress={wallet.pay}
            />
            <TarvikButton {...button} title={strings('pay_from_card')} onPress={card.submit} />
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
