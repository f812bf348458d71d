import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { PhoneInput, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { share } from '@/app/core/helpers';
import { useAppNavigation, useGetIsCurrentScreen, useMarkUnsavedInput } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { isValidPhone } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, FormBody, spacing, TarvikButton, TarvikText } from '@/ui-kit';

interface OwnerApprovalFormProps {
  listingId: number;
  title: TranslationKey;
  phoneTitle: TranslationKey;
  separatorText: TranslationKey;
  successText: TranslationKey;
  /**
   * Asks the property's owner to approve the listing, by a text message to `owner_phone`. Without a phone
   * number, returns a link that the user can share with the owner instead.
   */
  sendRequest: (request: { listing_id: number; owner_phone?: string }) => Promise<{ url?: string | null }>;
}

/** Lets the user ask the property's owner for approval, by a text message or with a shared link. */
export function OwnerApprovalForm({
  listingId,
  title,
  phoneTitle,
  separatorText,
  successText,
  sendRequest,
}: OwnerApprovalFormProps) {
  const { goBack } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const endForm = useShowSuccessAndLeaveForm();
  const [phone, setPhone] = useState('');
  useMarkUnsavedInput(phone);
  const isValid = isValidPhone(phone);

  const {
    submit: sendMessage,
    isPending,
    isSending,
  } = useSubmit(['askOwner', title, listingId], async (owner_phone: string) => {
    await sendRequest({ listing_id: listingId, owner_phone });
    endForm(successText, goBack);
  });
  const { submit: shareLink } = useSubmit(['shareOwnerLink', title, listingId], async () => {
    const { url } = await sendRequest({ listing_id: listingId });
    if (!url) throw new MutationFailedError(strings('error_something_wrong'));
    if (isCurrentScreen()) await share({ url });
  });

  return (
    <AppLayout headerText={strings(title)} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        footer={
          <SubmitButton
            title={strings('request_owner_approval_submit')}
            disabled={!isValid}
            loading={isPending}
            onPress={() => sendMessage(phone)}
          />
        }
      >
        <View style={styles.fields}>
          <PhoneInput
            title={strings(phoneTitle)}
            value={phone}
            onChangeText={setPhone}
            errorMessage={phone && !isValid ? strings('error_phone_number_invalid') : undefined}
          />
          <TarvikText textAlign="center">{strings(separatorText)}</TarvikText>
          <TarvikButton
            type="outline"
            color="assistant"
            icon={Share2}
            title={strings('request_owner_approval_share_link')}
            onPress={shareLink}
          />
        </View>
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
