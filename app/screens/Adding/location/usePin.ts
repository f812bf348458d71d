import { useMemo, useRef } from 'react';
import { fetchGeoCode } from '@/app/api/geocode';
import { placeNames } from '@/app/components/places';
import { isInsideSaudi } from '@/app/core/helpers';
import { useIsCurrentScreen } from '@/app/core/navigation';
import {
  type NewListingState,
  updateListingAddress,
  updateListingLocation,
  updateNewListingRegion,
} from '@/app/state';
import { strings } from '@/app/texts';
import { isOnLand } from '@/platform/map';
import { toast } from '@/ui-kit';
import { useDraft } from '../useDraft';

type Region = NonNullable<NewListingState['region']>;

export interface Verdict {
  region: Region;
  names: ReturnType<typeof placeNames>;
  fault?: 'select_location_inside_saudi' | 'ad_location_unknown';
}

const WIDEST = 0.018;
const LEAST_ZOOM = 15;

const isCloseEnough = ({ latitudeDelta, longitudeDelta, zoom = LEAST_ZOOM }: Region) =>
  latitudeDelta < WIDEST && longitudeDelta < WIDEST && zoom >= LEAST_ZOOM;

async function lookUp(region: Region): Promise<Verdict> {
  const { latitude, longitude } = region;
  if (!isInsideSaudi(latitude, longitude)) {
    return { region, names: placeNames(null), fault: 'select_location_inside_saudi' };
  }
  const { geoCode } = await fetchGeoCode(latitude, longitude, false);
  const names = placeNames(geoCode);
  if (geoCode?.district || geoCode?.city) return { region, names };
  // The outline above is coarse: much of the sea lies within it.
  const isLand = await isOnLand(region).catch(() => true);
  return { region, names, fault: isLand ? 'ad_location_unknown' : 'select_location_inside_saudi' };
}

const refuse = (fault: NonNullable<Verdict['fault']> | 'ad_location_zoom') =>
  toast({ type: fault === 'select_location_inside_saudi' ? 'info' : 'error', body: strings(fault) });

/** The pin of the map on which a listing is placed. The draft holds the last place that it may have. */
export function usePin() {
  const draft = useDraft();
  const pinned = useRef<Region>(null);
  const isCurrentScreen = useIsCurrentScreen();

  return useMemo(() => {
    const keep = ({ region, names }: Verdict) => {
      // A look-up that is still under way for another place is over with that.
      pinned.current = region;
      draft.change(updateNewListingRegion({ region }));
      draft.change(updateListingLocation({ location: { lat: region.latitude, lng: region.longitude } }));
      draft.change(updateListingAddress({ address: names.whole }));
    };

    return {
      keep,
      /** The map moves below the pin. */
      follow: (region: Region) => {
        pinned.current = region;
      },
      /** The map has come to rest, or will do so there. */
      settle: async (region: Region) => {
        // A device may find itself when its user has gone on with the place that was shown.
        if (!isCurrentScreen()) return;
        pinned.current = region;
        const before = draft.read().region;
        const verdict = await lookUp(region);
        // The map has moved on since, or the draft was emptied.
        if (pinned.current !== region || draft.read().region !== before) return;
        if (verdict.fault) refuse(verdict.fault);
        else keep(verdict);
      },
      /** The place under the pin if a listing may lie there. Otherwise the user is told why not. */
      judge: async (): Promise<Verdict | undefined> => {
        const region = pinned.current ?? draft.read().region;
        if (!region) return void refuse('ad_location_unknown');
        let verdict = await lookUp(region);
        while (pinned.current && pinned.current !== verdict.region) verdict = await lookUp(pinned.current);
        // Whoever has left the page hears no word about its map.
        if (!isCurrentScreen()) return undefined;
        const fault = verdict.fault ?? (isCloseEnough(verdict.region) ? undefined : 'ad_location_zoom');
        if (!fault) return verdict;
        refuse(fault);
        return undefined;
      },
    };
  }, [draft, isCurrentScreen]);
}

export type Pin = ReturnType<typeof usePin>;
