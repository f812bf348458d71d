import { useSubmit } from '@/app/components';
import { useAppNavigation, useCloseFormScreens, useGetIsCurrentScreen } from '@/app/core/navigation';
import { delayWithinSession, neverSettleAfterSessionChange } from '@/app/core/session';
import { getUploadedMedia, useListingDraftAccessor, useShowListingAddedToast } from '@/app/screens/Adding';
import { emptyNewListing, restartSearch, sendCurrentDraft } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { createListingFromNhc } from './operations';

const formScreens = [
  'AddRegaIDScreen',
  'RegaListingDetails',
  'UploadImagesScreen',
  'SelectLocationScreen',
  'AddRegaPriceScreen',
] as const;

const showSuccessDialog = () =>
  new Promise<void>((resolve) =>
    showDialog({
      title: strings('tarvik'),
      message: strings('rega_listing_added_successfully'),
      buttons: { positive: { text: strings('ok') } },
      cancelable: true,
      isAppWide: true,
      onDismiss: resolve,
    }),
  );

/**
 * Returns `create`, which creates the listing from the draft and opens the edit screen for the remaining
 * details.
 */
export function useCreateLicensedListingAndOpenEditor() {
  const { flow } = useListingDraftAccessor();
  const formPages = useCloseFormScreens(formScreens);
  const isCurrentScreen = useGetIsCurrentScreen();
  const { openFromMap } = useAppNavigation();
  const { showSuccess } = useShowListingAddedToast();
  const { submit, isPending } = useSubmit('createListingFromNhc', () =>
    sendCurrentDraft(flow, async (draft) => {
      const values = draft.read();
      const listing = await createListingFromNhc({
        listingData: { ...values, ...getUploadedMedia(values) },
        nhc_input: {
          ad_license_number: values.licenseNumber ?? '',
          advertiser_id: values.advertiserId ?? '',
        },
      });
      // If Android ends the app before the draft is emptied below, the form doesn't reopen.
      draft.set({ sent: { at: Date.now(), listing: {}, id: listing.id, isPublished: true } });
      restartSearch();
      showSuccess('licensed_listing');
      await delayWithinSession(1000);
      if (isCurrentScreen()) await neverSettleAfterSessionChange(showSuccessDialog());
      draft.change(emptyNewListing());
      // Leaves only the map below the edit screen, so that the user can't go back and create the listing
      // twice.
      await openFromMap(0, 'EditListingScreen', { listing });
      if (draft.isShown()) formPages.end();
    }),
  );
  return { create: submit, isPending };
}
