import { setClose } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openGlobalModal, restartSearch, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { ActionSheet, showDialog, toast } from '@/ui-kit';
import { useGetIsListingShown } from '../useGetIsListingShown';

interface OwnerOptionsProps {
  listing: ShownListing;
  visible: boolean;
  onDismiss: () => void;
}

// Delay in milliseconds: the map must be ready before the account screen opens on top of it.
const MAP_READY_DELAY = 1500;

export function OwnerOptions({ listing, ...sheet }: OwnerOptionsProps) {
  const dispatch = useAppDispatch();
  const { navigate, openFromMap } = useAppNavigation();
  const isStillShown = useGetIsListingShown(listing.id);
  const { fetchAuthState } = useUser();
  const { submit: close } = useSubmit(['setClose', listing.id], async () => {
    await setClose(listing.id);
    restartSearch();
    toast({ body: strings('action_edit_ad_close_success') });
    if (isStillShown()) await openFromMap(MAP_READY_DELAY, 'AccountScreen');
    fetchAuthState();
  });

  const confirmClosing = () =>
    showDialog({
      title: strings('delete_confirmation'),
      message: strings('delete_confirmation'),
      cancelable: true,
      buttons: {
        negative: { text: strings('delete'), onPress: close },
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
        { label: strings('edit'), action: () => navigate('EditListingScreen', { listing }) },
        { label: strings('delete'), action: confirmClosing },
      ]}
    />
  );
}
