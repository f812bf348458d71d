import { useMutation } from '@tanstack/react-query';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ListingMarker, listingMarkerColor, MapMarker } from '@/app/components/map';
import { getRentablePeriodBracket } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  applyPaymentPlanPrice,
  type ElasticListing,
  filterObjectsByProperty,
  formatMapPrice,
} from '@/app/domain';
import { impressions, useFetchFavoritesFromStorage } from '@/app/screens/Search';
import { openCallout } from '@/app/state';
import { strings } from '@/app/texts';
import { useIsCountryView } from '../useIsCountryView';

const MAX_MARKERS = 50;

function getMarkerLabel(listing: ElasticListing, isDailySearch: boolean, billingPeriod: unknown) {
  if (isDailySearch && !listing.range_price) {
    return strings(getRentablePeriodBracket(listing.extended_details?.minimum_booking_days ?? 0));
  }
  return formatMapPrice(applyPaymentPlanPrice(listing, billingPeriod));
}

type MarkerStyle = ReturnType<typeof listingMarkerColor>['gms'];

interface PriceMarkerProps extends MarkerStyle {
  id: number;
  lat: number;
  lng: number;
  label: string;
  isPublished: boolean;
  onPress: (id: number) => void;
}

// Shows one price on the map. All props are primitive values, so that `memo` skips unchanged markers.
const PriceMarker = memo(function PriceMarker({
  id,
  lat,
  lng,
  label,
  isPublished,
  onPress,
  ...markerStyle
}: PriceMarkerProps) {
  return (
    <MapMarker
      marker={{ id, location: { lat, lng } }}
      zIndex={markerStyle.zIndex}
      accessibilityLabel={label}
      onPress={() => onPress(id)}
    >
      <ListingMarker price={label} isPublished={isPublished} color={markerStyle} />
    </MapMarker>
  );
});

/** Shows the prices of `listingsProp` on the map, or of the search results if `listingsProp` is missing. */
export const ListingMarkers = memo(function ListingMarkers({
  listingsProp,
}: {
  listingsProp?: ElasticListing[];
}) {
  const dispatch = useAppDispatch();
  // Takes only the first results, so that loading more pages in the list screen doesn't re-render the map.
  const searchResults = useAppSelector((state) => state.listing.list.slice(0, MAX_MARKERS), shallowEqual);
  const opened = useAppSelector((state) => state.listing.opened);
  const isCalloutOpen = useAppSelector(
    ({ general: { callout } }) => callout.open && callout.type === 'listing',
  );
  const isCountryView = useIsCountryView();
  // `listingsProp`, such as favorites, has no prices for the dates of the search.
  const isDailySearch = useAppSelector(
    (state) => !listingsProp && Boolean(state.filter.dailyRentFilter?.availability),
  );
  const billingPeriod = useAppSelector((state) => state.filter.filters.billing_period);
  const { favoritesIds } = useFetchFavoritesFromStorage();
  const { mutate: countImpression } = useMutation({ mutationKey: ['impressions'], mutationFn: impressions });
  const [selectedId, setSelectedId] = useState(-1);

  const listings = useMemo(
    () =>
      // Removes duplicates: a featured listing can also be among the other results.
      filterObjectsByProperty(listingsProp ?? searchResults, 'id').filter(
        ({ id, price, location }) => id && price && location?.lat && location.lng,
      ),
    [listingsProp, searchResults],
  );
  const latestListings = useRef(listings);
  latestListings.current = listings;
  const press = useCallback(
    (id: number) =>
      requestAnimationFrame(() => {
        const listing = latestListings.current.find((item) => item.id === id);
        if (!listing) return;
        dispatch(openCallout({ marker: listing, type: 'listing' }));
        countImpression(id);
        setSelectedId(id);
      }),
    [dispatch, countImpression],
  );
  if (isCountryView) return null;

  return listings.map((listing) => {
    const { gms: markerStyle } = listingMarkerColor(
      listing,
      opened,
      favoritesIds,
      selectedId,
      isCalloutOpen,
      isDailySearch,
    );
    const label = getMarkerLabel(listing, isDailySearch, billingPeriod);
    return (
      <PriceMarker
        key={listing.id}
        id={listing.id}
        lat={listing.location.lat}
        lng={listing.location.lng}
        label={label}
        isPublished={Boolean(listing.published)}
        onPress={press}
        {...markerStyle}
      />
    );
  });
});
