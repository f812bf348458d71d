import Share2 from 'lucide-react-native/icons/share-2';
import { useSubmit } from '@/app/components';
import { FormPhoneInput, FormScreen, useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
import { share } from '@/app/core/helpers';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { isValidPhone } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikButton, TarvikText } from '@/ui-kit';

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

  const form = useForm({
    key: ['askOwner', title, listingId],
    mode: 'onChange',
    defaultValues: { owner_phone: '' },
    submit: async ({ owner_phone }) => {
      await sendRequest({ listing_id: listingId, owner_phone });
      endForm(successText, goBack);
    },
  });
  const { submit: shareLink } = useSubmit(['shareOwnerLink', title, listingId], async () => {
    const { url } = await sendRequest({ listing_id: listingId });
    if (!url) throw new MutationFailedError(strings('error_something_wrong'));
    if (isCurrentScreen()) await share({ url });
  });

  return (
    <FormScreen
      form={form}
      title={strings(title)}
      submitTitle={strings('request_owner_approval_submit')}
      disabled={!isValidPhone(form.watch('owner_phone'))}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <FormPhoneInput
        form={form}
        name="owner_phone"
        title={strings(phoneTitle)}
        check={(phone) => Boolean(phone) && !isValidPhone(phone) && strings('error_phone_number_invalid')}
      />
      <TarvikText textAlign="center">{strings(separatorText)}</TarvikText>
      <TarvikButton
        type="outline"
        color="assistant"
        icon={Share2}
        title={strings('request_owner_approval_share_link')}
        onPress={shareLink}
      />
    </FormScreen>
  );
}
