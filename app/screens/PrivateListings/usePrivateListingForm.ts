import { useSubmit } from '@/app/components';
import { useForm } from '@/app/components/form';
import { readNumber } from '@/app/core/helpers';
import { useAppNavigation, useFormPages, useIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';
import { type NewPrivateListing, submitPrivateListing, submitPrivateListingAgreement } from './operations';

export const NO_CATEGORY = 0;

const empty = {
  type: 'commercial' as NewPrivateListing['type'],
  category: NO_CATEGORY,
  deed_id: '',
  price: '',
  duration_in_months: -1,
  content: '',
};
export type PrivateListingEntry = typeof empty;

/** Shows what its owner agrees to before the listing is sent. */
export function usePrivateListingForm() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const formPages = useFormPages(['AddPrivateListingFormScreen']);
  const userId = useUser().user?.user_id;

  const submission = useSubmit('submitPrivateListing', async (listing: NewPrivateListing) => {
    toast({ type: 'success', body: await submitPrivateListing(listing, userId) });
    formPages.end(() => navigate('PrivateListingListScreen'));
  });
  const form = useForm({
    key: 'submitPrivateListingAgreement',
    defaultValues: empty,
    submit: async (entry) => {
      const listing = { ...entry, price: readNumber(entry.price) };
      const message = await submitPrivateListingAgreement(listing);
      if (!isCurrentScreen()) return;
      showDialog({
        title: strings('tarvik'),
        message,
        cancelable: true,
        buttons: {
          neutral: { text: strings('cancel') },
          positive: { text: strings('agree'), onPress: () => submission.submit(listing) },
        },
      });
    },
  });
  return {
    ...form,
    isBusy: form.isBusy || submission.isPending,
    isSending: form.isSending || submission.isSending,
  };
}
