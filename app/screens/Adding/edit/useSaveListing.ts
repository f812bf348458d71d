import { updateList } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { pause } from '@/app/core/login';
import { navigate, resetToMap, useIsCurrentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { searchAgain } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import type { Pin } from '../location/usePin';
import { postedMedia } from '../postedMedia';

// The map has to stand before the listing opens over it.
const MAP_READY = 1000;

/** Without a value the server would keep the one that was taken back. */
function inputOf() {
  const { commission_type, commission_percentage, commission_amount, ...draft } =
    appStore.getState().newListing;
  return {
    ...draft,
    ...postedMedia(draft),
    commission_type: commission_type ?? null,
    commission_percentage: commission_percentage ?? null,
    commission_amount: commission_amount ?? null,
  };
}

export function useSaveListing(id: number, pin: Pin) {
  const isCurrentScreen = useIsCurrentScreen();
  return useOrder('updateList', async () => {
    const place = await pin.judge();
    if (!place) return;
    pin.keep(place);
    const listing = await updateList({ id, input: inputOf() });
    if (!listing) throw new Error('The listing was not changed');
    searchAgain();
    toast({ body: strings('refresh_ad_success') });
    // Whoever has gone to another page by now, or edits something else, goes on with it.
    if (!isCurrentScreen() || appStore.getState().newListing.editedId !== id) return;
    resetToMap();
    await pause(MAP_READY);
    navigate('ListingScreen', { listing });
  });
}
