import { updateList } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { useEndForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { type NewListingState, searchAgain } from '@/app/state';
import type { Pin } from '../location/usePin';
import { postedMedia } from '../postedMedia';
import { useDraft } from '../useDraft';

// The map has to stand before the listing opens over it.
const MAP_READY = 1000;

/** What was emptied is sent as such: the server keeps the value of a field that is left out. */
const inputOf = (draft: NewListingState) => ({
  ...draft,
  ...postedMedia(draft),
  commission_type: draft.commission_type ?? null,
  commission_percentage: draft.commission_percentage ?? null,
  commission_amount: draft.commission_amount ?? null,
});

export const changeOfListing = (id: number) => ['updateList', id] as const;

export function useSaveListing(id: number, pin: Pin) {
  const draft = useDraft();
  const { openFromMap } = useAppNavigation();
  const endForm = useEndForm();
  return useSubmit(changeOfListing(id), async () => {
    const place = await pin.judge();
    if (!place) return;
    pin.keep(place);
    const listing = await updateList({ id, input: inputOf(draft.read()) });
    searchAgain();
    // Whoever has gone back to its page reads the new values there.
    queryClient.invalidateQueries({
      predicate: ({ queryKey: [name, , shown] }) => name === 'getById' && shown === id,
    });
    endForm('refresh_ad_success', () => openFromMap(MAP_READY, 'ListingScreen', { listing }));
  });
}
