import { useIsMutating } from '@tanstack/react-query';
import { useOrder } from '@/app/components';
import { forThisLogin, pause } from '@/app/core/login';
import { navigate } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { postedMedia, useSuccessText } from '@/app/screens/Adding';
import { searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import { createListingFromNhc } from './operations';

const KEY = 'createListingFromNhc';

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
  const { showSuccess } = useSuccessText();
  const { order } = useOrder(KEY, async () => {
    const { validatedDeedDetails: _, ...draft } = appStore.getState().newListing;
    const listing = await createListingFromNhc({
      listingData: { ...draft, ...postedMedia(draft) },
      nhc_input: {
        ad_license_number: draft.licenseNumber ?? '',
        advertiser_id: draft.advertiserId ?? '',
      },
    });
    if (!listing) return showFailure(strings('error_something_wrong'));
    searchAgain();
    showSuccess('licensed_listing');
    await pause(1000);
    await forThisLogin(told());
    // The way back from there is the map: the pages of this flow would create it once more.
    navigate('MapScreen');
    navigate('EditListingScreen', { listing });
  });

  // The page may have been left and opened again meanwhile.
  const isPending = useIsMutating({ mutationKey: [KEY] }) > 0;
  return { create: order, isPending };
}
