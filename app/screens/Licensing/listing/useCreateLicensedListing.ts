import { useSubmit } from '@/app/components';
import { useAppNavigation, useFormPages, useIsCurrentScreen } from '@/app/core/navigation';
import { delay, dropOnSessionChange } from '@/app/core/session';
import { postedMedia, useDraft, useSuccessText } from '@/app/screens/Adding';
import { emptyNewListing, markDraftSendingWhile, searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { createListingFromNhc } from './operations';

const pages = [
  'AddRegaIDScreen',
  'RegaListingDetails',
  'UploadImagesScreen',
  'SelectLocationScreen',
  'AddRegaPriceScreen',
] as const;

const told = () =>
  new Promise<void>((resolve) =>
    showDialog({
      title: strings('tarvik'),
      message: strings('rega_listing_added_successfully'),
      buttons: { positive: { text: strings('ok') } },
      cancelable: true,
      forApp: true,
      onDismiss: resolve,
    }),
  );

/** Creates the listing from the draft, and leads to the page where the rest of it is filled in. */
export function useCreateLicensedListing() {
  const { flow } = useDraft();
  const formPages = useFormPages(pages);
  const isCurrentScreen = useIsCurrentScreen();
  const { openFromMap } = useAppNavigation();
  const { showSuccess } = useSuccessText();
  const { submit, isPending } = useSubmit('createListingFromNhc', () =>
    markDraftSendingWhile(flow, async (draft) => {
      const typed = draft.read();
      const listing = await createListingFromNhc({
        listingData: { ...typed, ...postedMedia(typed) },
        nhc_input: {
          ad_license_number: typed.licenseNumber ?? '',
          advertiser_id: typed.advertiserId ?? '',
        },
      });
      searchAgain();
      showSuccess('licensed_listing');
      await delay(1000);
      if (isCurrentScreen()) await dropOnSessionChange(told());
      draft.change(emptyNewListing());
      // The way back from there is the map: the pages of this flow would create it once more.
      await openFromMap(0, 'EditListingScreen', { listing });
      if (draft.isShown()) formPages.end();
    }),
  );
  return { create: submit, isPending };
}
