import { useMutation } from '@tanstack/react-query';
import { setClose } from '@/app/api/listing';
import { navigate, resetToMap, useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { ActionSheet, showDialog, toast } from '@/ui-kit';
import type { ShownListing } from '../types';

interface OwnerOptionsProps {
  listing: ShownListing;
  visible: boolean;
  onDismiss: () => void;
}

// The map has to stand before the account opens over it.
const MAP_READY = 1500;

export function OwnerOptions({ listing, ...sheet }: OwnerOptionsProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { fetchAuthState } = useUser();
  const close = useMutation({
    mutationKey: ['setClose'],
    mutationFn: async () => {
      if (!(await setClose(listing.id))) throw new Error('The listing was not closed');
    },
    onSuccess: () => {
      toast({ body: strings('action_edit_ad_close_success') });
      resetToMap();
      setTimeout(() => {
        navigate('AccountScreen');
        fetchAuthState();
      }, MAP_READY);
    },
  });

  const confirmClosing = () =>
    showDialog({
      title: strings('delete_confirmation'),
      message: strings('delete_confirmation'),
      cancelable: true,
      buttons: {
        negative: { text: strings('delete'), onPress: () => !close.isPending && close.mutate() },
        neutral: { text: strings('cancel') },
      },
    });

  return (
    <ActionSheet
      {...sheet}
      title={strings('options')}
      items={[
        {
          label: strings('owner_notes'),
          action: () => dispatch(openGlobalModal({ type: 'add-owner-notes', params: { listing } })),
        },
        { label: strings('edit'), action: () => navigation.navigate('EditListingScreen', { listing }) },
        { label: strings('delete'), action: confirmClosing },
      ]}
    />
  );
}
