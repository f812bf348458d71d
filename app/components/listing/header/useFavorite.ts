import { ecensGATracker } from '@/app/api/analytics';
import { createFav, deleteFav } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { fetchLoggedInStatus, keepFavorites } from '@/app/state';

export function useFavorite(listing: ShownListing) {
  const { id } = listing;
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFavorite = useAppSelector((state) => Boolean(state.listing.favorite[id]));

  const { submit, isPending } = useSubmit(['favorite', id], async () => {
    // The server's answer is the user with the changed list.
    const user = await (isFavorite ? deleteFav : createFav)({ id });
    dispatch(fetchLoggedInStatus({ user }));
    const { [id]: _, ...others } = appStore.getState().listing.favorite;
    await dispatch(keepFavorites(isFavorite ? others : { ...others, [id]: Date.now() }));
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
