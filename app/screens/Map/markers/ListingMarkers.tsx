import { useMutation } from '@tanstack/react-query';
import { memo, useMemo, useState } from 'react';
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
  if (isCountryView) return null;

  const press = (listing: ElasticListing) =>
    requestAnimationFrame(() => {
      dispatch(openCallout({ marker: listing, type: 'listing' }));
      countImpression(listing.id);
      setSelectedId(listing.id);
    });

  return shown.map((listing) => {
    const color = listingMarkerColor(
      listing,
      opened,
      favoritesIds,
      selectedId,
      isCalloutOpen,
      isDailySearch,
    ).gms;
    const label = labelOf(listing, isDailySearch, billingPeriod);
    return (
      <MapMarker
        key={listing.id}
        marker={listing}
        zIndex={color.zIndex}
        accessibilityLabel={label}
        onPress={() => press(listing)}
      >
        <ListingMarker price={label} isPublished={Boolean(listing.published)} color={color} />
      </MapMarker>
    );
  });
});
