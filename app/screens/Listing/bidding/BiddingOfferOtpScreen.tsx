import { useOTPFromSMS } from '@/app/components/auth';
import { FormField, FormScreen, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { OTPInput, spacing } from '@/ui-kit';
import { verifyOtpAndSubmitBiddingOffer } from './operations';
import { useListingBidding } from './useListingBidding';

const OTP_LENGTH = 4;

export function BiddingOfferOtpScreen() {
  const { listing, newOfferAmount } = useAppRoute<'BiddingOfferOtpScreen'>().params;
  const listing_bidding_id = useListingBidding(listing).biddingDetails?.listing_bidding_id;
  const receivedCode = useOTPFromSMS(OTP_LENGTH);
  const endForm = useShowSuccessAndLeaveForm(['ListingBiddingOfferScreen', 'BiddingOfferOtpScreen']);

  const form = useForm({
    key: ['verifyOtpAndSubmitBiddingOffer', listing.id],
    defaultValues: { code: '' },
    submit: async ({ code }) => {
      if (!listing_bidding_id) return;
      await verifyOtpAndSubmitBiddingOffer(listing.id, {
        listing_bidding_id,
        otp_code: code,
        offer_amount: Number(newOfferAmount),
      });
      endForm('offer_updated_successfully');
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('otp_verification')}
      submitTitle={strings('verify')}
      disabled={form.watch('code').length !== OTP_LENGTH || !listing_bidding_id}
      contentContainerStyle={spacing.p6}
    >
      <FormField form={form} name="code">
        {({ setFieldValue }) => (
          <OTPInput
            cellCounts={OTP_LENGTH}
            title={strings('enter_otp_to_verify')}
            value={receivedCode}
            onChangeValue={setFieldValue}
            showResendButton={false}
          />
        )}
      </FormField>
    </FormScreen>
  );
}
