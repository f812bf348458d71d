import { useMutation } from '@tanstack/react-query';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ListingMarker, listingMarkerColor, MapMarker } from '@/app/components/map';
import { getRentablePeriodBracket } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { type ElasticListing, filterObjectsByProperty, getShortPrice, pricedOnPlan } from '@/app/domain';
import { impressions, useFetchFavoritesFromStorage } from '@/app/screens/Search';
import { openCallout } from '@/app/state';
import { strings } from '@/app/texts';
import { useIsCountryView } from '../useIsCountryView';

const MOST_MARKERS = 50;

function labelOf(listing: ElasticListing, isDailySearch: boolean, billingPeriod: unknown) {
  if (isDailySearch && !listing.range_price) {
    return strings(getRentablePeriodBracket(listing.extended_details?.minimum_booking_days ?? 0));
  }
  return getShortPrice(pricedOnPlan(listing, billingPeriod));
}

type Look = ReturnType<typeof listingMarkerColor>['gms'];

interface PriceProps extends Look {
  id: number;
  lat: number;
  lng: number;
  label: string;
  isPublished: boolean;
  onPress: (id: number) => void;
}

// All are plain values: of fifty prices only those are drawn anew that a press or a search has changed.
const Price = memo(function Price({ id, lat, lng, label, isPublished, onPress, ...look }: PriceProps) {
  return (
    <MapMarker
      marker={{ id, location: { lat, lng } }}
      zIndex={look.zIndex}
      accessibilityLabel={label}
      onPress={() => onPress(id)}
    >
      <ListingMarker price={label} isPublished={isPublished} color={look} />
    </MapMarker>
  );
});

/** The markers of the given listings, or of what the search found. */
export const ListingMarkers = memo(function ListingMarkers({
  listingsProp,
}: {
  listingsProp?: ElasticListing[];
}) {
  const dispatch = useAppDispatch();
  // Further pages of the list leave the covered map alone.
  const found = useAppSelector((state) => state.listing.list.slice(0, MOST_MARKERS), shallowEqual);
  const opened = useAppSelector((state) => state.listing.opened);
  const isCalloutOpen = useAppSelector(
    ({ general: { callout } }) => callout.open && callout.type === 'listing',
  );
  const isCountryView = useIsCountryView();
  const isDailySearch = useAppSelector((state) => Boolean(state.filter.dailyRentFilter?.availability));
  const billingPeriod = useAppSelector((state) => state.filter.filters.billing_period);
  const { favoritesIds } = useFetchFavoritesFromStorage();
  const { mutate: countImpression } = useMutation({ mutationKey: ['impressions'], mutationFn: impressions });
  const [selectedId, setSelectedId] = useState(-1);

  const shown = useMemo(
    () =>
      // A featured listing may come a second time among the others.
      filterObjectsByProperty(listingsProp ?? found, 'id').filter(
        ({ id, price, location }) => id && price && location?.lat && location.lng,
      ),
    [listingsProp, found],
  );
  const latest = useRef(shown);
  latest.current = shown;
  const press = useCallback(
    (id: number) =>
      requestAnimationFrame(() => {
        const listing = latest.current.find((one) => one.id === id);
        if (!listing) return;
        dispatch(openCallout({ marker: listing, type: 'listing' }));
        countImpression(id);
        setSelectedId(id);
      }),
    [dispatch, countImpression],
  );
  if (isCountryView) return null;

  return shown.map((listing) => {
    const { gms: look } = listingMarkerColor(
      listing,
      opened,
      favoritesIds,
      selectedId,
      isCalloutOpen,
      isDailySearch,
    );
    const label = labelOf(listing, isDailySearch, billingPeriod);
    return (
      <Price
        key={listing.id}
        id={listing.id}
        lat={listing.location.lat}
        lng={listing.location.lng}
        label={label}
        isPublished={Boolean(listing.published)}
        onPress={press}
        {...look}
      />
    );
  });
});
