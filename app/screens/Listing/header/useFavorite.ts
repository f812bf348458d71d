import { ecensGATracker } from '@/app/api/analytics';
import { createFav, deleteFav } from '@/app/api/listing';
import { useOrder } from '@/app/components';
import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { forThisLogin } from '@/app/core/login';
import { useAppNavigation } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { favoritesKey, fetchLoggedInStatus, keepFavorites } from '@/app/state';
import type { ShownListing } from '../types';

export function useFavorite(listing: ShownListing) {
  const { id } = listing;
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFavorite = useAppSelector((state) => Boolean(state.listing.favorite[id]));

  const { order, isPending } = useOrder(isFavorite ? 'deleteFav' : 'createFav', async () => {
    // The server's answer is the user with the changed list; without one nothing was kept.
    const user = await (isFavorite ? deleteFav : createFav)({ id });
    if (!user) return;
    dispatch(fetchLoggedInStatus({ user }));
    const { [id]: _, ...others } = await forThisLogin(getFromStorage(favoritesKey));
    await dispatch(keepFavorites(isFavorite ? others : { ...others, [id]: Date.now() }));
    if (isFavorite) return;
    ecensGATracker().logAddToWishlist(listing);
    logAdjustEvent('add_to_wishlist', { items: [listing] }, { item_ids: [id] });
  });

  function toggle() {
    if (!appConfig.tokens.auth.current) return navigate('LoginScreen', { returnToListing: listing });
    order();
  }

  return { isFavorite, isBusy: isPending, toggle };
}
