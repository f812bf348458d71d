import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo, useRef, useState } from 'react';
import { getById, getListingDetails } from '@/app/api/listing';
import { useLeaveWhenNotFound } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { isDailyRentCategories, noop } from '@/app/core/helpers';
import { type RouteName, useAppRoute } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { isFinalFailure } from '@/app/core/request';
import type { ShownListing } from '@/app/domain';
import { useSignedInQuery, useUser } from '@/app/state';

const HOUR = 3600000;

interface SwipedListing {
  from: unknown;
  listing: ShownListing;
}

// Several listing screens can be open at once. The route key gives each screen its own queries, so that a
// response never reaches another screen.
const getQueryKey = (routeKey: string, id?: number) => ['getById', routeKey, id];

// Loads the full record of the listing that the screen was opened with.
function useOpenedListing(id?: number) {
  const { key } = useAppRoute();
  return useQuery({
    queryKey: getQueryKey(key, id),
    queryFn: () => getById(id ?? 0),
    enabled: Boolean(id),
    // Refetches data older than an hour when the user returns to the app, because the price may have changed.
    staleTime: HOUR,
    refetchOnWindowFocus: true,
    refetchOnReconnect: 'always',
  });
}

/**
 * Returns a function that checks whether a listing's price and location are hidden. Before the listing is
 * published, only its owner and subscribers see them.
 */
export function useGetIsPriceAndLocationHidden() {
  const { isListingOwner, isSubscribed } = useUser();
  return (listing?: ShownListing) =>
    !listing?.published && !isSubscribed && !(listing && isListingOwner(listing));
}

/**
 * For a private listing, adds the fields from the list to the full record: only the list contains the size of
 * the circle on the map.
 */
const addCircleSize = (record: ShownListing, fromList?: ShownListing): ShownListing =>
  fromList?.private_listing ? { ...fromList, ...record } : record;

export function useListing(listingId?: number, backTo?: RouteName, initialListing?: ShownListing) {
  const { params, key } = useAppRoute();
  const { user, isListingOwner, isListingManager, fetchAuthState } = useUser();
  const isHidden = useGetIsPriceAndLocationHidden();
  const openedId = listingId ?? initialListing?.id;
  const opened = useOpenedListing(openedId);

  // The listing that the user swiped to. Ignored once the screen gets new params.
  const [swiped, setSwiped] = useState<SwipedListing>();
  const swipedListing = swiped && swiped.from === params ? swiped.listing : undefined;
  const listingFromList = initialListing?.id === openedId ? initialListing : undefined;
  const { data } = opened;
  const fullRecord = useMemo(() => data && addCircleSize(data, listingFromList), [data, listingFromList]);
  const listing: ShownListing | undefined = swipedListing ?? fullRecord ?? listingFromList;

  // True if the listing can be shown even when its full record fails to load. `address` may be null.
  const isReadable = Boolean(listing?.id && listing.create_time && listing.address !== undefined);
  const isRefused = opened.isError && isFinalFailure(opened.error) && !isReadable;
  useLeaveWhenNotFound((opened.data === null || isRefused) && !swipedListing, { backTo });

  const setListing = useCallback(
    (otherListing?: ShownListing) => setSwiped(otherListing && { from: params, listing: otherListing }),
    [params],
  );
  // Shows another listing from the list. If the user returns to the listing that the screen was opened with,
  // shows its loaded data, because the list contains fewer fields. Other listings that were reloaded here also
  // show their loaded data, because the list may be outdated.
  const showOtherListing = useCallback(
    (otherListing: ShownListing) => {
      const loaded = queryClient.getQueryData<ShownListing>(getQueryKey(key, otherListing.id));
      const latest = loaded ? addCircleSize(loaded, otherListing) : otherListing;
      setListing(otherListing.id === openedId ? undefined : latest);
    },
    [setListing, openedId, key],
  );

  const shownId = listing?.id;
  const latestReload = useRef(0);
  const refetchListing = useCallback(async () => {
    const reload = ++latestReload.current;
    if (!shownId || shownId === openedId) return opened.refetch({ cancelRefetch: false });
    // Ignore errors: `getById` has already shown the error, and the screen keeps showing the current listing.
    const refreshed = await getById(shownId).catch(noop);
    // An earlier request may end last. Its response lacks what the owner has changed meanwhile.
    if (!refreshed || reload !== latestReload.current) return;
    queryClient.setQueryData(getQueryKey(key, shownId), refreshed);
    setSwiped((current) =>
      current?.listing.id === refreshed.id
        ? { ...current, listing: addCircleSize(refreshed, current.listing) }
        : current,
    );
  }, [shownId, openedId, key, opened.refetch]);

  const isOwner = listing ? isListingOwner(listing) : false;
  const canSeeDetails = Boolean(listing?.id && isListingManager(listing) && !listing.private_listing);
  const details = useSignedInQuery({
    queryKey: ['getListingDetails', shownId],
    queryFn: () => getListingDetails(shownId ?? 0),
    enabled: canSeeDetails,
    // Not cached, because old details would ask for a fee that the user has paid meanwhile.
    gcTime: 0,
  });

  return {
    listing,
    isReadable,
    /**
     * State of the request for the listing's full data. Undefined after a swipe to another listing, because
     * the screen shows that listing with the data from the list.
     */
    request: swipedListing ? undefined : toRequestState(opened, 'listing_not_loaded'),
    setListing,
    showOtherListing,
    isOwner,
    isListingOwner,
    user,
    fetchAuthState,
    listingDetails: details.data,
    showHeader: !isOwner && !listing?.imgs?.length && !listing?.videos?.length,
    hideUnpublishedInfo: isHidden(listing),
    isDailyRentable: Boolean(listing?.daily_rentable) || isDailyRentCategories(listing?.category ?? 0),
    refetchListing,
    isGetByIdLoading: opened.isLoading,
    refetchListingDetails: canSeeDetails ? details.refetch : undefined,
    isListingDetailsLoading: details.isLoading,
  };
}
