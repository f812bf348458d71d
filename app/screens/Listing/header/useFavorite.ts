import { useMutation } from '@tanstack/react-query';
import { ecensGATracker } from '@/app/api/analytics';
import { createFav, deleteFav } from '@/app/api/listing';
import { logAdjustEvent } from '@/app/core/attribution';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { getFromStorage } from '@/app/core/storage';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { User } from '@/app/domain';
import { favoritesKey, fetchLoggedInStatus, keepFavorites } from '@/app/state';
import type { ShownListing } from '../types';

type Favorites = Record<number, number>;

export function useFavorite(listing: ShownListing) {
  const { id } = listing;
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFavorite = useAppSelector((state) => Boolean(state.listing.favorite[id]));

  // The server's answer is the user with the changed list; without one nothing was kept.
  async function send(
    operation: (fav: { id: number }) => Promise<User | null>,
    change: (all: Favorites) => void,
  ) {
    const user = await operation({ id });
    if (!user) throw new Error('The favourites were not changed');
    dispatch(fetchLoggedInStatus({ user }));
    const favorite = { ...(await getFromStorage(favoritesKey)) };
    change(favorite);
    await dispatch(keepFavorites(favorite));
  }

  const add = useMutation({
    mutationKey: ['createFav'],
    mutationFn: () =>
      send(createFav, (all) => {
        all[id] = Date.now();
      }),
    onSuccess: () => {
      ecensGATracker().logAddToWishlist(listing);
      logAdjustEvent('add_to_wishlist', { items: [listing] }, { item_ids: [id] });
    },
  });
  const remove = useMutation({
    mutationKey: ['deleteFav'],
    mutationFn: () =>
      send(deleteFav, (all) => {
        delete all[id];
      }),
  });

  function toggle() {
    if (!appConfig.tokens.auth.current) return navigate('LoginScreen', { returnToListing: listing });
    if (isFavorite) remove.mutate();
    else add.mutate();
  }

  return { isFavorite, isBusy: add.isPending || remove.isPending, toggle };
}
