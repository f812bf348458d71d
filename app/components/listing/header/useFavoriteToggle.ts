import { ecensGATracker } from '@/app/api/analytics';
import { createFav, deleteFav } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { fetchLoggedInStatus, saveFavorites } from '@/app/state';

export function useFavoriteToggle(listing: ShownListing) {
  const { id } = listing;
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFavorite = useAppSelector((state) => Boolean(state.listing.favorite[id]));

  const { submit, isPending } = useSubmit(['favorite', id], async () => {
    // Both mutations return the user with the updated favorites.
    const user = await (isFavorite ? deleteFav : createFav)({ id });
    dispatch(fetchLoggedInStatus({ user }));
    const { [id]: _, ...others } = appStore.getState().listing.favorite;
    await dispatch(saveFavorites(isFavorite ? others : { ...others, [id]: Date.now() }));
    if (isFavorite) return;
    ecensGATracker().logAddToWishlist(listing);
    logAdjustEvent('add_to_wishlist', { items: [listing] }, { item_ids: [id] });
  });

  function toggle() {
    if (!appConfig.tokens.auth.current) return navigate('LoginScreen', { returnToListing: listing });
    submit();
  }

  return { isFavorite, isBusy: isPending, toggle };
}
