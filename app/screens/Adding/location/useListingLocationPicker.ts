import { useMemo, useRef } from 'react';
import { fetchGeoCode } from '@/app/api/geocode';
import { useDevicePosition } from '@/app/components/map';
import { getLocalizedPlaceNames } from '@/app/components/places';
import { isInsideSaudi } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import {
  type NewListingState,
  updateListingAddress,
  updateListingLocation,
  updateNewListingRegion,
} from '@/app/state';
import { strings } from '@/app/texts';
import { isOnSaudiLand } from '@/platform/map';
import { toast } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';

type Region = NonNullable<NewListingState['region']>;

export interface PlaceCheck {
  region: Region;
  names: ReturnType<typeof getLocalizedPlaceNames>;
  error?: 'select_location_inside_saudi' | 'ad_location_unknown';
}

const MAX_SPAN = 0.018;
const MIN_ZOOM = 15;

const isCloseEnough = ({ latitudeDelta, longitudeDelta, zoom = MIN_ZOOM }: Region) =>
  latitudeDelta < MAX_SPAN && longitudeDelta < MAX_SPAN && zoom >= MIN_ZOOM;

async function lookUpPlace(region: Region): Promise<PlaceCheck> {
  const { latitude, longitude } = region;
  if (!isInsideSaudi(latitude, longitude)) {
    return { region, names: getLocalizedPlaceNames(null), error: 'select_location_inside_saudi' };
  }
  const { geoCode } = await fetchGeoCode(latitude, longitude, false);
  const names = getLocalizedPlaceNames(geoCode);
  if (geoCode?.district || geoCode?.city) return { region, names };
  // `isInsideSaudi` uses a rough outline that includes much of the sea, so check for land separately.
  const isLand = await isOnSaudiLand(region).catch(() => true);
  return { region, names, error: isLand ? 'ad_location_unknown' : 'select_location_inside_saudi' };
}

const showPlaceError = (error: NonNullable<PlaceCheck['error']> | 'ad_location_zoom') =>
  toast({ type: error === 'select_location_inside_saudi' ? 'info' : 'error', body: strings(error) });

/** Tracks the place under the pin of the map. Saves the place in the draft if a listing is allowed there. */
export function useListingLocationPicker() {
  const draft = useListingDraftAccessor();
  const pinned = useRef<Region>(null);
  const devicePosition = useDevicePosition();
  const isCurrentScreen = useGetIsCurrentScreen();

  return useMemo(() => {
    const savePlace = ({ region, names }: PlaceCheck) => {
      // Change the pin's region, so that `onMapStop` ignores pending results for other places. They would
      // overwrite this place.
      pinned.current = region;
      draft.change(updateNewListingRegion({ region }));
      draft.change(updateListingLocation({ location: { lat: region.latitude, lng: region.longitude } }));
      draft.change(updateListingAddress({ address: names.fullName }));
    };

    return {
      ...devicePosition,
      savePlace,
      /** Tracks the region under the pin while the user moves the map. */
      onMapMove: (region: Region) => {
        pinned.current = region;
      },
      /** Stores the place where the map has stopped, or is about to stop, if a listing is allowed there. */
      onMapStop: async (region: Region) => {
        // Ignore the region if the user has already continued: the device's location may arrive late.
        if (!isCurrentScreen()) return;
        pinned.current = region;
        const regionBefore = draft.read().region;
        const place = await lookUpPlace(region);
        // Ignore the result if the map has moved or the draft was cleared during the request.
        if (pinned.current !== region || draft.read().region !== regionBefore) return;
        if (place.error) showPlaceError(place.error);
        else savePlace(place);
      },
      /**
       * Returns the place under the pin. If no listing is allowed there, shows the reason and returns
       * undefined.
       */
      validatePlace: async (): Promise<PlaceCheck | undefined> => {
        devicePosition.ignoreLatePosition();
        const region = pinned.current ?? draft.read().region;
        if (!region) return void showPlaceError('ad_location_unknown');
        let place = await lookUpPlace(region);
        while (pinned.current && pinned.current !== place.region) place = await lookUpPlace(pinned.current);
        // Show no error if the user has left the screen.
        if (!isCurrentScreen()) return undefined;
        const error = place.error ?? (isCloseEnough(place.region) ? undefined : 'ad_location_zoom');
        if (!error) return place;
        showPlaceError(error);
        return undefined;
      },
    };
  }, [draft, devicePosition, isCurrentScreen]);
}

export type ListingLocationPicker = ReturnType<typeof useListingLocationPicker>;
