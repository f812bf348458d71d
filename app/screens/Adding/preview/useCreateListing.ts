import { useSubmit } from '@/app/components';
import { isDailyRentCategories } from '@/app/core/helpers';
import { currentEntry, useAppNavigation, useFormPages, useIsCurrentScreen } from '@/app/core/navigation';
import { type DraftFlow, emptyNewListing, markDraftSendingWhile } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { flowOf, useDraft } from '../useDraft';
import { useSuccessText } from '../useSuccessText';
import { publish } from './publish';

const pages = [
  'SelectCategoryScreen',
  'UploadImagesScreen',
  'SelectLocationScreen',
  'EntryFirstScreen',
  'EntrySecondScreen',
  'ListingPreviewScreen',
] as const;
const pagesWithDeed = ['RegaLicensePrices', 'RegaDeedsIDScreen', ...pages] as const;

function isStepShown(flow: DraftFlow) {
  const page = currentEntry();
  return page && (pagesWithDeed as readonly string[]).includes(page.name) && flowOf(page) === flow;
}

// The map has to stand before the listing opens over it; a daily rent takes the server longer.
const MAP_READY = 1000;
const DAILY_RENT_READY = 5000;

export function useCreateListing() {
  const draft = useDraft();
  const formPages = useFormPages(draft.flow === 'licence-service' ? pagesWithDeed : pages);
  const isCurrentScreen = useIsCurrentScreen();
  const { navigate, resetToMap, openFromMap } = useAppNavigation();
  const { showSuccess, isLoading } = useSuccessText();

  const leave = (text: Parameters<typeof showSuccess>[0]) => () => {
    resetToMap();
    showSuccess(text);
  };

  const { submit, isPending } = useSubmit(
    ['createList', draft.flow],
    (input: Readonly<Record<string, unknown>>) =>
      markDraftSendingWhile(draft.flow, async (sent) => {
        const { listing, hasDeed, fee } = await publish(sent, input);
        // Whoever corrects something there stays, and publishes that with the next press.
        if (!isCurrentScreen() && sent.isShown() && isStepShown(sent.flow)) {
          return toast({ type: 'info', body: strings('published_before_correction') });
        }
        sent.change(emptyNewListing());
        if (fee && isCurrentScreen()) {
          return navigate('PaymentMethodScreen', {
            listing,
            pkg: fee,
            showWireTransfer: false,
            onSuccess: leave('licensed_listing'),
            onCancel: leave('marketing_request'),
          });
        }
        showSuccess('marketing_request');
        if (!isCurrentScreen()) return sent.isShown() && formPages.end();
        if (hasDeed) return resetToMap();
        const rest = isDailyRentCategories(listing.category) ? DAILY_RENT_READY : MAP_READY;
        await openFromMap(rest, 'OwnerListingScreen', { listingId: listing.id, listing });
      }),
  );
  return { createList: submit, isLoading: isPending || isLoading };
}
