import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton, useSubmit } from '@/app/components';
import { PhoneInput, useEndForm } from '@/app/components/form';
import { share } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen, useUnsavedInput } from '@/app/core/navigation';
import { RefusedError } from '@/app/core/request';
import { isValidPhone } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, FormBody, spacing, TarvikButton, TarvikText } from '@/ui-kit';

interface AskOwnerProps {
  listingId: number;
  title: TranslationKey;
  phoneTitle: TranslationKey;
  or: TranslationKey;
  sent: TranslationKey;
  /** When no phone is given, the answer is a link. */
  ask: (request: { listing_id: number; owner_phone?: string }) => Promise<{ url?: string | null }>;
}

/** Asks a property's owner for approval, by a message to their phone or by a link. */
export function AskOwner({ listingId, title, phoneTitle, or, sent, ask }: AskOwnerProps) {
  const { goBack } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const endForm = useEndForm();
  const [phone, setPhone] = useState('');
  useUnsavedInput(phone);
  const isValid = isValidPhone(phone);

  const {
    submit: sendMessage,
    isPending,
    isSending,
  } = useSubmit(['askOwner', title, listingId], async (owner_phone: string) => {
    await ask({ listing_id: listingId, owner_phone });
    endForm(sent, goBack);
  });
  const { submit: shareLink } = useSubmit(['shareOwnerLink', title, listingId], async () => {
    const { url } = await ask({ listing_id: listingId });
    if (!url) throw new RefusedError(strings('error_something_wrong'));
    if (isCurrentScreen()) await share({ url });
  });

  return (
    <AppLayout headerText={strings(title)} backgroundColor={colors.WHITE}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        bar={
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
          <TarvikText textAlign="center">{strings(or)}</TarvikText>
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
