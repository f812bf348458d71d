import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';
import { getById, getListingDetails } from '@/app/api/listing';
import { useLeaveWhenNotFound } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { isDailyRentCategories, noop } from '@/app/core/helpers';
import { type RouteName, useAppRoute } from '@/app/core/navigation';
import { isRejection } from '@/app/core/request';
import type { ShownListing } from '@/app/domain';
import { useOwnQuery, useUser } from '@/app/state';

const HOUR = 3600000;

interface Stepped {
  from: unknown;
  listing: ShownListing;
}

// The full record of the listing that a screen was opened with. Listing screens lie on one
// another, so each has its own: what arrives for one never reaches another.
function useOpenedListing(id?: number) {
  const { key } = useAppRoute();
  return useQuery({
    queryKey: ['getById', key, id],
    queryFn: () => getById(id ?? 0),
    enabled: Boolean(id),
    // Its price may change while it stays open.
    staleTime: HOUR,
    refetchOnWindowFocus: true,
    refetchOnReconnect: 'always',
  });
}

/** What is still to be published shows its price and place to its owner and to subscribers alone. */
export function useIsHidden() {
  const { isListingOwner, isSubscribed } = useUser();
  return (listing?: ShownListing) =>
    !listing?.published && !isSubscribed && !(listing && isListingOwner(listing));
}

export function useListing(listingId?: number, backTo?: RouteName, given?: ShownListing) {
  const { params } = useAppRoute();
  const { user, isListingOwner, isListingManager, fetchAuthState } = useUser();
  const isHidden = useIsHidden();
  const openedId = listingId ?? given?.id;
  const opened = useOpenedListing(openedId);

  // A neighbour stands until the screen is opened anew, with other params.
  const [stepped, setStepped] = useState<Stepped>();
  const neighbour = stepped && stepped.from === params ? stepped.listing : undefined;
  const known = given?.id === openedId ? given : undefined;
  const { data } = opened;
  // Only its list tells how roughly a private listing's place is shown.
  const full = useMemo(() => (data && known?.private_listing ? { ...known, ...data } : data), [data, known]);
  const listing: ShownListing | undefined = neighbour ?? full ?? known;

  // What can be read already stays, whatever happens to the rest of it. Some places have no address.
  const isReadable = Boolean(listing?.id && listing.create_time && listing.address !== undefined);
  const isRefused = opened.isError && isRejection(opened.error) && !isReadable;
  useLeaveWhenNotFound((opened.data === null || isRefused) && !neighbour, { backTo });

  const setListing = useCallback(
    (next?: ShownListing) => setStepped(next && { from: params, listing: next }),
    [params],
  );
  // Back at the first one, the full record is shown again.
  const showNeighbour = useCallback(
    (next: ShownListing) => setListing(next.id === openedId ? undefined : next),
    [setListing, openedId],
  );

  const shownId = listing?.id;
  const refetchListing = useCallback(async () => {
    if (!shownId || shownId === openedId) return opened.refetch({ cancelRefetch: false });
    // The user has been told; what is shown already stays.
    const fresh = await getById(shownId).catch(noop);
    setStepped((current) =>
      fresh && current?.listing.id === fresh.id ? { ...current, listing: fresh } : current,
    );
  }, [shownId, openedId, opened.refetch]);

  const isOwner = listing ? isListingOwner(listing) : false;
  const knowsDetails = Boolean(listing?.id && isListingManager(listing) && !listing.private_listing);
  const details = useOwnQuery({
    queryKey: ['getListingDetails', shownId],
    queryFn: () => getListingDetails(shownId ?? 0),
    enabled: knowsDetails,
    // An earlier answer would ask again for a fee that has been paid since.
    gcTime: 0,
  });

  return {
    listing,
    isReadable,
    /** How the full record stands; a neighbour remains as its list gave it. */
    request: neighbour ? undefined : toRequestState(opened, 'listing_not_loaded'),
    setListing,
    showNeighbour,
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
    refetchListingDetails: knowsDetails ? details.refetch : undefined,
    isListingDetailsLoading: details.isLoading,
  };
}
