import { useSubmit } from '@/app/components';
import { useForm } from '@/app/components/form';
import { parseNumberInput } from '@/app/core/helpers';
import { useAppNavigation, useCloseFormScreens, useGetIsCurrentScreen } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';
import { type NewPrivateListing, submitPrivateListing, submitPrivateListingAgreement } from './operations';

export const NO_CATEGORY = 0;

const emptyForm = {
  type: 'commercial' as NewPrivateListing['type'],
  category: NO_CATEGORY,
  deed_id: '',
  price: '',
  duration_in_months: -1,
  content: '',
};
export type PrivateListingFormValues = typeof emptyForm;

/**
 * Form for a new private listing. Shows an agreement first, and submits the listing after the owner has
 * accepted.
 */
export function usePrivateListingForm() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const formPages = useCloseFormScreens(['AddPrivateListingFormScreen']);
  const userId = useUser().user?.user_id;

  const submission = useSubmit('submitPrivateListing', async (listing: NewPrivateListing) => {
    toast({ type: 'success', body: await submitPrivateListing(listing, userId) });
    formPages.end(() => navigate('PrivateListingListScreen'));
  });
  const form = useForm({
    key: 'submitPrivateListingAgreement',
    defaultValues: emptyForm,
    submit: async (values) => {
      const listing = { ...values, price: parseNumberInput(values.price) };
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
