import { useSubmit } from '@/app/components';
import { isDailyRentCategories } from '@/app/core/helpers';
import {
  currentEntry,
  useAppNavigation,
  useCloseFormScreens,
  useGetIsCurrentScreen,
} from '@/app/core/navigation';
import { type DraftFlow, emptyNewListing, getDraftFlow, restartSearch, sendCurrentDraft } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';
import { useShowListingAddedToast } from '../useShowListingAddedToast';
import { publishListingDraft } from './publishListingDraft';

const formScreens = [
  'SelectCategoryScreen',
  'UploadImagesScreen',
  'SelectLocationScreen',
  'EntryFirstScreen',
  'EntrySecondScreen',
  'ListingPreviewScreen',
] as const;
const formScreensWithDeed = ['RegaLicensePrices', 'RegaDeedsIDScreen', ...formScreens] as const;

function isFlowOpen(flow: DraftFlow) {
  const route = currentEntry();
  return (
    route && (formScreensWithDeed as readonly string[]).includes(route.name) && getDraftFlow(route) === flow
  );
}

// Milliseconds between opening the map and opening the new listing on top of the map. Daily rentals have a
// longer delay, because the server needs more time for them.
const MAP_READY = 1000;
const DAILY_RENT_READY = 5000;

export function useCreateListing() {
  const draft = useListingDraftAccessor();
  const formPages = useCloseFormScreens(draft.flow === 'licence-service' ? formScreensWithDeed : formScreens);
  const isCurrentScreen = useGetIsCurrentScreen();
  const { navigate, resetToMap, openFromMap } = useAppNavigation();
  const { showSuccess, isLoading } = useShowListingAddedToast();

  const showMapWithMessage = (text: Parameters<typeof showSuccess>[0]) => () => {
    resetToMap();
    showSuccess(text);
  };

  const { submit, isPending } = useSubmit(
    ['createList', draft.flow],
    (input: Readonly<Record<string, unknown>>) =>
      sendCurrentDraft(draft.flow, async (sentDraft) => {
        const { listing, hasDeed, fee } = await publishListingDraft(sentDraft, input);
        // If the user has gone back to a form screen to correct something, keep the form screen and the
        // draft. The user can then publish the correction by pressing the publish button again.
        if (!isCurrentScreen() && sentDraft.isShown() && isFlowOpen(sentDraft.flow)) {
          return toast({ type: 'info', body: strings('published_before_correction') });
        }
        sentDraft.change(emptyNewListing());
        if (fee && isCurrentScreen()) {
          return navigate('PaymentMethodScreen', {
            listing,
            pkg: fee,
            showWireTransfer: false,
            // The payment publishes the listing, so the search has to find it now.
            onPaid: restartSearch,
            onSuccess: showMapWithMessage('licensed_listing'),
            onCancel: showMapWithMessage('marketing_request'),
          });
        }
        showSuccess('marketing_request');
        if (!isCurrentScreen()) return sentDraft.isShown() && formPages.end();
        if (hasDeed) return resetToMap();
        const delay = isDailyRentCategories(listing.category) ? DAILY_RENT_READY : MAP_READY;
        await openFromMap(delay, 'OwnerListingScreen', { listingId: listing.id, listing });
      }),
  );
  return { createList: submit, isLoading: isPending || isLoading };
}
