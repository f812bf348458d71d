import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getUniqueListingFee, verifyIdentity, verifyIdentityOtp } from '@/app/api/listing';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { useAppNavigation, useAppRoute, useUnsavedInput } from '@/app/core/navigation';
import { RefusedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { colors, FormBody, TarvikButton, TarvikTextInput, toast } from '@/ui-kit';

/** The property's owner has got a code. Whoever knows it pays the fee of a unique listing. */
export function VerifyUniqueListingScreen() {
  const { listing } = useAppRoute<'VerifyUniqueListingScreen'>().params;
  const { navigate } = useAppNavigation();
  const [code, setCode] = useState('');
  useUnsavedInput(code);
  // A code counts once. When only the fee failed, the next press goes on from there.
  const checkedCode = useRef<string>(undefined);

  const goOn = useSubmit(['verifyIdentityOtp', listing.id], async (otp: string) => {
    if (checkedCode.current !== otp) await verifyIdentityOtp({ otp });
    checkedCode.current = otp;
    const fee = await getUniqueListingFee();
    if (!fee) throw new RefusedError(strings('error_something_wrong'));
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
        isSending={goOn.isSending}
        bar={
          <SubmitButton
            title={strings('unique_listing_verify_otp_page_next')}
            disabled={!code}
            loading={goOn.isPending}
            onPress={() => goOn.submit(code)}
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
