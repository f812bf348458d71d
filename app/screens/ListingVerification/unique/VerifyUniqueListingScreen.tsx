import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getUniqueListingFee, verifyIdentity, verifyIdentityOtp } from '@/app/api/listing';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useAppNavigation, useAppRoute, useMarkUnsavedInput } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { colors, FormBody, TarvikButton, TarvikTextInput, toast } from '@/ui-kit';

/**
 * Asks for the code that was sent to the property's owner. Then opens the payment that makes the listing
 * "unique": the only listing of this property in the app.
 */
export function VerifyUniqueListingScreen() {
  const { listing } = useAppRoute<'VerifyUniqueListingScreen'>().params;
  const { navigate } = useAppNavigation();
  const [code, setCode] = useState('');
  useMarkUnsavedInput(code);
  // The code that the server has accepted. Each code works once, so a retry must not send the code again.
  const checkedCode = useRef<string>(undefined);

  const verifyCode = useSubmit(['verifyIdentityOtp', listing.id], async (otp: string) => {
    if (checkedCode.current !== otp) await verifyIdentityOtp({ otp });
    checkedCode.current = otp;
    const fee = await getUniqueListingFee();
    if (!fee) throw new MutationFailedError(strings('error_something_wrong'));
    navigate('PaymentMethodScreen', { pkg: fee, listing });
  });

  const resend = useSubmit(['verifyIdentity', listing.id], async () => {
    await verifyIdentity({ listing_id: listing.id });
    toast({ body: strings('request_owner_approval_resubmitـsuccess') });
  });

  return (
    <AppLayout headerText={strings('unique_listing_verify_otp_page_title')} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={styles.fields}
        isSending={verifyCode.isSending}
        footer={
          <SubmitButton
            title={strings('unique_listing_verify_otp_page_next')}
            disabled={!code}
            loading={verifyCode.isPending}
            onPress={() => verifyCode.submit(code)}
          />
        }
      >
        <TarvikTextInput
          keyboardType="number-pad"
          autoComplete="one-time-code"
          title={strings('unique_listing_verify_otp_page_enter_otp')}
          value={code}
          onChangeText={setCode}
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
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, padding: 16 } });
