import { useIsMutating } from '@tanstack/react-query';
import { createList, createListAndFetchDetail } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { isDailyRentCategories } from '@/app/core/helpers';
import { pause } from '@/app/core/login';
import { navigate, resetToMap } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { emptyNewListing, fetchAuthState, searchAgain, updateFieldValue } from '@/app/state';
import { strings } from '@/app/texts';
import type { ListingExtendedDetailsInput } from '@/contract/generated';
import { useSuccessText } from '../useSuccessText';

type Draft = Readonly<Record<string, unknown>>;
type SuccessText = Parameters<ReturnType<typeof useSuccessText>['showSuccess']>[0];

const KEY = 'createList';

// The map has to stand before the listing opens over it; a daily rent takes the server longer.
const MAP_READY = 1000;
const DAILY_RENT_READY = 5000;

const keep = (field: string, value: unknown) => appStore.dispatch(updateFieldValue({ field, value }));

/** Tells whether the draft is still the one that is being published, or another took its place. */
function markDraft() {
  const publishedAt = Date.now();
  keep('publishedAt', publishedAt);
  return () => appStore.getState().newListing.publishedAt === publishedAt;
}

export function useCreateListing() {
  const { showSuccess, isLoading } = useSuccessText();

  function leave(text: SuccessText) {
    resetToMap();
    showSuccess(text);
  }

  async function publish(draft: Draft) {
    const isSameDraft = markDraft();
    const listing = await createList(draft);
    if (!listing) return showFailure(strings('error_something_wrong'));
    searchAgain();
    // Whoever has begun another one meanwhile goes on with it.
    if (!isSameDraft()) return showSuccess('marketing_request');
    appStore.dispatch(emptyNewListing());
    leave('marketing_request');
    await pause(isDailyRentCategories(listing.category) ? DAILY_RENT_READY : MAP_READY);
    navigate('OwnerListingScreen', { listingId: listing.id, listing });
  }

  async function publishWithDeed(draft: Draft, deedsDetail: ListingExtendedDetailsInput) {
    const isSameDraft = markDraft();
    const created = await createListAndFetchDetail({
      listing: draft,
      deedsDetail,
      createdId: appStore.getState().newListing.createdId,
      onCreated: (id) => {
        if (isSameDraft()) keep('createdId', id);
        searchAgain();
        // The map tells of licenses to whoever has listings, which this may be the first of.
        fetchAuthState();
      },
    });
    if (!created) return showFailure(strings('error_something_wrong'));
    if (!isSameDraft()) return showSuccess('marketing_request');
    appStore.dispatch(emptyNewListing());
    const { listing, listingDetails } = created;
    const fee = listingDetails?.listing_space_fees?.transaction_type;
    if (!fee) return leave('marketing_request');
    navigate('PaymentMethodScreen', {
      listing,
      pkg: fee,
      showWireTransfer: false,
      onSuccess: () => leave('licensed_listing'),
      onCancel: () => leave('marketing_request'),
    });
  }

  const { order } = useOrder(KEY, (draft: Draft) => {
    const deed = appStore.getState().newListing.validatedDeedDetails;
    return deed ? publishWithDeed(draft, deed) : publish(draft);
  });
  // The preview may have been left and opened again meanwhile.
  const isPending = useIsMutating({ mutationKey: [KEY] }) > 0;
  return { createList: order, isLoading: isPending || isLoading };
}
