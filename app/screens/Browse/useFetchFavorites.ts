import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { usePagedList } from '@/app/components/lists';
import { asList, noop } from '@/app/core/helpers';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { undefinedOnTimeout } from '@/app/core/timeouts';
import { saveFavorites, useSignedInQuery } from '@/app/state';
import { fetchFavorites, getAllFavListings, getFavIDs } from './operations';

const countFavorites = (favorites: object) => Object.keys(favorites).length;

function useFavoritesOnMap(isMapShown: boolean) {
  const polygon = useAppSelector((state) => state.filter.polygon);
  const {
    data: ids,
    isLoading: isFavoritesIDsLoading,
    refetch,
  } = useSignedInQuery({ queryKey: ['getFavIDs'], queryFn: async () => asList(await getFavIDs()) });

  // Refetches whenever the map is shown: favorites may have changed since the last time.
  const wasShown = useRef(isMapShown);
  useEffect(() => {
    if (isMapShown && !wasShown.current) refetch();
    wasShown.current = isMapShown;
  }, [isMapShown, refetch]);

  const { data: favoritesMarkers, isLoading: isAllFavLoading } = useSignedInQuery({
    queryKey: ['getAllFavListings', polygon, ids],
    queryFn: async () => asList((await getAllFavListings(polygon, ids ?? []))?.listings),
    enabled: isMapShown && Boolean(ids?.length),
    // Keeps the previous markers while the next ones load.
    placeholderData: (previousMarkers) => previousMarkers,
  });

  return {
    // Without favorites, the previous markers would stay.
    favoritesMarkers: (ids?.length ? favoritesMarkers : undefined) ?? [],
    isFavoritesIDsLoading,
    isAllFavLoading,
  };
}

export function useFetchFavorites({ isMapShown }: { isMapShown: boolean }) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const favorite = useAppSelector((state) => state.listing.favorite);
  const list = usePagedList({
    queryKey: ['fetchFavorites'],
    notLoaded: 'favorites_not_loaded',
    // The server may return no list to a user without favorites.
    fetchPage: async (offset?: string) => {
      const idsRequest = getFavIDs().then(asList).catch(noop);
      const page = await fetchFavorites(offset);
      const listings = asList(page?.listings);
      // The list appears even if only this request fails or is slow. Its listings are favorites in any case.
      const ids = (await undefinedOnTimeout(idsRequest)) ?? [
        ...Object.keys(appStore.getState().listing.favorite).map(Number),
        ...listings.map(({ id }) => id),
      ];
      return { offset: page?.offset, listings, ids };
    },
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ offset }) => offset || undefined,
    enabled: !isMapShown,
    // A cached list would overwrite favorites that changed since it was loaded.
    gcTime: 0,
  });
  const { pages } = list;

  // Stores the loaded favorites in Redux, where all screens read them. `lastLoaded` lets the second effect
  // below recognize this update.
  const lastLoaded = useRef(favorite);
  useEffect(() => {
    if (!pages) return;
    const now = Date.now();
    // All favorites, also those on pages that haven't been loaded.
    const loaded = Object.fromEntries((pages.at(-1)?.ids ?? []).map((id) => [id, now]));
    lastLoaded.current = loaded;
    dispatch(saveFavorites(loaded));
  }, [pages, dispatch]);

  // Reloads the list when a favorite changes on another screen, but not after this hook's own update.
  useEffect(() => {
    if (favorite === lastLoaded.current) return;
    const hasChanged = countFavorites(favorite) !== countFavorites(lastLoaded.current);
    lastLoaded.current = favorite;
    if (!hasChanged) return;
    queryClient.resetQueries({ queryKey: ['fetchFavorites'] });
    queryClient.invalidateQueries({ queryKey: ['getFavIDs'] });
  }, [favorite, queryClient]);

  return { list, ...useFavoritesOnMap(isMapShown) };
}
