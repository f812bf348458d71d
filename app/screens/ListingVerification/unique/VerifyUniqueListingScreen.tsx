import { useRef } from 'react';
import { getUniqueListingFee, verifyIdentity, verifyIdentityOtp } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { FormScreen, FormTextInput, useForm } from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { TarvikButton, toast } from '@/ui-kit';

/**
 * Asks for the code that was sent to the property's owner. Then opens the payment that makes the listing
 * "unique": the only listing of this property in the app.
 */
export function VerifyUniqueListingScreen() {
  const { listing } = useAppRoute<'VerifyUniqueListingScreen'>().params;
  const { navigate } = useAppNavigation();
  // The code that the server has accepted. Each code works once, so a retry must not send the code again.
  const checkedCode = useRef<string>(undefined);

  const form = useForm({
    key: ['verifyIdentityOtp', listing.id],
    defaultValues: { otp: '' },
    submit: async ({ otp }) => {
      if (checkedCode.current !== otp) await verifyIdentityOtp({ otp });
      checkedCode.current = otp;
      const fee = await getUniqueListingFee();
      if (!fee) throw new MutationFailedError(strings('error_something_wrong'));
      navigate('PaymentMethodScreen', { pkg: fee, listing });
    },
  });

  const resend = useSubmit(['verifyIdentity', listing.id], async () => {
    await verifyIdentity({ listing_id: listing.id });
    toast({ body: strings('request_owner_approval_resubmitـsuccess') });
  });

  return (
    <FormScreen
      form={form}
      title={strings('unique_listing_verify_otp_page_title')}
      submitTitle={strings('unique_listing_verify_otp_page_next')}
      disabled={!form.watch('otp')}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <FormTextInput
        form={form}
        name="otp"
        title={strings('unique_listing_verify_otp_page_enter_otp')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
      />
      <TarvikButton
        type="outline"
        title={strings('request_owner_approval_resubmit')}
        loading={resend.isPending}
        onPress={resend.submit}
      />
      <TarvikButton
        type="outline"
        color="assistant"
        title={strings('request_owner_approval_button')}
        onPress={() => navigate('VerifyOwnerIdentityScreen', { listing })}
      />
    </FormScreen>
  );
}
