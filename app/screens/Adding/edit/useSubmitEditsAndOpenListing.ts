import { updateList } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { getListingQueryFilters } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { type NewListingState, restartSearch } from '@/app/state';
import type { ListingLocationPicker } from '../location/useListingLocationPicker';
import { getUploadedMedia } from '../uploadedMedia';
import { useListingDraftAccessor } from '../useListingDraft';

// Milliseconds until the map is ready. Only then can the listing open on top of it.
const MAP_READY = 1000;

/**
 * Converts the draft into the server's input. An empty commission is sent as null, because the server keeps
 * the old value of a missing field.
 */
const toListingInput = (draft: NewListingState) => ({
  ...draft,
  ...getUploadedMedia(draft),
  commission_type: draft.commission_type ?? null,
  commission_percentage: draft.commission_percentage ?? null,
  commission_amount: draft.commission_amount ?? null,
});

export const getUpdateListingMutationKey = (id: number) => ['updateList', id] as const;

export function useSubmitEditsAndOpenListing(id: number, locationPicker: ListingLocationPicker) {
  const draft = useListingDraftAccessor();
  const { openFromMap } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  return useSubmit(getUpdateListingMutationKey(id), async () => {
    const place = await locationPicker.validatePlace();
    if (!place) return;
    locationPicker.savePlace(place);
    const listing = await updateList({ id, input: toListingInput(draft.read()) });
    restartSearch();
    // Reload the listing for the screens that already show it.
    queryClient.invalidateQueries(getListingQueryFilters(id));
    endForm('refresh_ad_success', () => openFromMap(MAP_READY, 'ListingScreen', { listing }));
  });
}
