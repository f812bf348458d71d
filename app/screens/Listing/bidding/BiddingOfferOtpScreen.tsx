import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { useOTPFromSMS } from '@/app/components/auth';
import { resetToMap, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { OTPInput, toast } from '@/ui-kit';
import { verifyOtpAndSubmitBiddingOffer } from './operations';
import { useListingBidding } from './useListingBidding';

const LENGTH = 4;

export function BiddingOfferOtpScreen() {
  const { listing, newOfferAmount } = useAppRoute<'BiddingOfferOtpScreen'>().params;
  const listing_bidding_id = useListingBidding(listing).biddingDetails?.listing_bidding_id;
  const [code, setCode] = useState('');
  const received = useOTPFromSMS(LENGTH);

  const { order: verify, isPending } = useOrder('verifyOtpAndSubmitBiddingOffer', async () => {
    if (!listing_bidding_id) return;
    const isTaken = await verifyOtpAndSubmitBiddingOffer({
      listing_bidding_id,
      otp_code: code,
      offer_amount: Number(newOfferAmount),
    });
    if (!isTaken) return toast({ type: 'error', body: strings('unknown_error') });
    resetToMap();
    toast({ body: strings('offer_updated_successfully') });
  });

  return (
    <AppLayout headerText={strings('otp_verification')}>
      <View style={styles.page}>
        <OTPInput
          cellCounts={LENGTH}
          title={strings('enter_otp_to_verify')}
          value={received}
          onChangeValue={setCode}
          showResendButton={false}
        />
      </View>
      <SubmitButton
        title={strings('verify')}
        disabled={code.length !== LENGTH || !listing_bidding_id}
        loading={isPending}
        onPress={verify}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 24 } });
