import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { usePagedList } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { keepFavorites, useOwnQuery } from '@/app/state';
import { fetchFavorites, getAllFavListings, getFavIDs } from './operations';

const sizeOf = (favorites: object) => Object.keys(favorites).length;

function useFavoritesOnMap(isMapShown: boolean) {
  const polygon = useAppSelector((state) => state.filter.polygon);
  const {
    data: ids,
    isLoading: isFavoritesIDsLoading,
    refetch,
  } = useOwnQuery({ queryKey: ['getFavIDs'], queryFn: async () => asList(await getFavIDs()) });

  // Each time the map is switched on, hearts may have changed since.
  const wasShown = useRef(isMapShown);
  useEffect(() => {
    if (isMapShown && !wasShown.current) refetch();
    wasShown.current = isMapShown;
  }, [isMapShown, refetch]);

  const { data: favoritesMarkers, isLoading: isAllFavLoading } = useOwnQuery({
    queryKey: ['getAllFavListings', polygon, ids],
    queryFn: async () => asList((await getAllFavListings(polygon, ids ?? []))?.listings),
    enabled: isMapShown && Boolean(ids?.length),
    // The markers stay while those of the next place are on their way.
    placeholderData: (before) => before,
  });

  return { favoritesMarkers: favoritesMarkers ?? [], isFavoritesIDsLoading, isAllFavLoading };
}

export function useFetchFavorites({ isMapShown }: { isMapShown: boolean }) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const favorite = useAppSelector((state) => state.listing.favorite);
  const list = usePagedList({
    queryKey: ['fetchFavorites'],
    notLoaded: 'favorites_not_loaded',
    // Who has chosen none may get no list at all.
    fetchPage: async (offset?: string) => {
      const page = await fetchFavorites(offset);
      return { offset: page?.offset, listings: asList(page?.listings) };
    },
    listKey: 'listings',
    idKey: 'id',
    nextCursor: ({ offset }) => offset || undefined,
    enabled: !isMapShown,
    // An old list, shown again, would undo the hearts pressed since.
    gcTime: 0,
  });
  const { rows, pages } = list;

  // What is loaded here becomes the favourites of the whole app.
  const known = useRef(favorite);
  useEffect(() => {
    if (!pages) return;
    const now = Date.now();
    const loaded = Object.fromEntries(rows.map(({ id }) => [id, now]));
    known.current = loaded;
    dispatch(keepFavorites(loaded));
  }, [pages, rows, dispatch]);

  // A heart pressed elsewhere starts the list afresh; the change made above does not.
  useEffect(() => {
    if (favorite === known.current) return;
    const isOther = sizeOf(favorite) !== sizeOf(known.current);
    known.current = favorite;
    if (isOther) queryClient.resetQueries({ queryKey: ['fetchFavorites'] });
  }, [favorite, queryClient]);

  return { list, ...useFavoritesOnMap(isMapShown) };
}
