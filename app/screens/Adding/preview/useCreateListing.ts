import { createList, createListAndFetchDetail } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { isDailyRentCategories } from '@/app/core/helpers';
import { pause } from '@/app/core/login';
import { navigate, resetToMap } from '@/app/core/navigation';
import { appStore, useAppDispatch } from '@/app/core/store';
import { emptyNewListing, fetchAuthState, searchAgain, updateFieldValue } from '@/app/state';
import type { ListingExtendedDetailsInput } from '@/contract/generated';
import { useSuccessText } from '../useSuccessText';

type Draft = Readonly<Record<string, unknown>>;

// The map has to stand before the listing opens over it; a daily rent takes the server longer.
const MAP_READY = 1000;
const DAILY_RENT_READY = 5000;

export function useCreateListing() {
  const dispatch = useAppDispatch();
  const { showSuccess, isLoading } = useSuccessText();

  function leave(kind: Parameters<typeof showSuccess>[0]) {
    resetToMap();
    showSuccess(kind);
  }

  async function publish(draft: Draft) {
    const listing = await createList(draft);
    if (!listing) throw new Error('The listing was not created');
    dispatch(emptyNewListing());
    searchAgain();
    leave('marketing_request');
    await pause(isDailyRentCategories(listing.category) ? DAILY_RENT_READY : MAP_READY);
    navigate('OwnerListingScreen', { listingId: listing.id, listing });
  }

  async function publishWithDeed(draft: Draft, deedsDetail: ListingExtendedDetailsInput) {
    const { listing, listingDetails } = await createListAndFetchDetail({
      listing: draft,
      deedsDetail,
      createdId: appStore.getState().newListing.createdId,
      onCreated: (id) => {
        dispatch(updateFieldValue({ field: 'createdId', value: id }));
        searchAgain();
        // The map tells of licenses to whoever has listings, which this may be the first of.
        fetchAuthState();
      },
    });
    dispatch(emptyNewListing());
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

  const { order: createListing, isPending } = useOrder('createList', (draft: Draft) => {
    const deed = appStore.getState().newListing.validatedDeedDetails;
    return deed ? publishWithDeed(draft, deed) : publish(draft);
  });
  return { createList: createListing, isLoading: isPending || isLoading };
}
