import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BaseMapView,
  CenteredMarker,
  MapTransparentInfo,
  MyLocationIcon,
  SatelliteIcon,
} from '@/app/components/map';
import { PlaceDialog, useGeoCode } from '@/app/components/places';
import type { MapRegion } from '@/app/core/config';
import { createRegionAround } from '@/app/core/helpers';
import { KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE } from '@/app/domain';
import { strings } from '@/app/texts';
import { type MapViewHandle, noPadding } from '@/platform/map';
import { colors, getSize, LocationChoiceInput } from '@/ui-kit';
import { useListingDraftValue } from '../useListingDraft';
import { LandPlanIcon } from './LandPlanIcon';
import { SearchLandPlanModal } from './SearchLandPlanModal';
import type { ListingLocationPicker } from './useListingLocationPicker';

// Id of Riyadh, the only city where users can find the new listing's land by its plan number.
const RIYADH = 21;
const PLACE_SPAN = 0.02;

const button = { ...getSize(50, 50), iconSize: 30 };

/**
 * Shows a map for choosing the listing's location. The pin stays in the center, and the user moves the map.
 */
export const SelectListingLocation = memo(function SelectListingLocation({
  locationPicker,
}: {
  locationPicker: ListingLocationPicker;
}) {
  const region = useListingDraftValue((draft) => draft.region);
  const map = useRef<MapViewHandle>(null);
  const [hasMoved, setHasMoved] = useState(false);
  const [search, setSearch] = useState<'area' | 'plan'>();
  const { geoCode, currentLocationName } = useGeoCode({ ...region, fetchStc: false });

  const hasRegion = region !== null;
  useEffect(() => {
    if (hasRegion) map.current?.setMapBoundaries(KSA_NORTH_EAST_COORDINATE, KSA_SOUTH_WEST_COORDINATE);
  }, [hasRegion]);

  function moveMapTo(newRegion: MapRegion) {
    locationPicker.ignoreLatePosition();
    map.current?.animateToRegion(newRegion, 1000);
    locationPicker.onMapStop(newRegion);
  }

  async function showCurrentPosition() {
    const position = await locationPicker.fetchPosition();
    if (position) moveMapTo(createRegionAround(position, PLACE_SPAN));
  }

  const dialog = { onDismiss: () => setSearch(undefined), onLocationUpdate: moveMapTo };
  return (
    <View style={styles.picker}>
      <View style={styles.field}>
        <LocationChoiceInput
          value={currentLocationName}
          changeLocationText={strings('question_choose_other_location')}
          onPress={() => setSearch('area')}
        />
      </View>
      <View style={styles.map}>
        <BaseMapView
          ref={map}
          initialRegion={region}
          mapPadding={noPadding}
          rotateEnabled={false}
          onRegionChangeStart={(_, { isGesture }) => {
            setHasMoved(true);
            if (isGesture) locationPicker.ignoreLatePosition();
          }}
          onRegionChange={(newRegion, { isGesture }) => {
            if (isGesture) locationPicker.onMapMove(newRegion);
          }}
          onRegionChangeComplete={locationPicker.onMapStop}
        />
        <CenteredMarker />
        <MapTransparentInfo text={strings('choose_office_hint')} visible={!hasMoved} />
        <View style={styles.buttons} pointerEvents="box-none">
          {geoCode?.city_id === RIYADH && <LandPlanIcon {...button} onPress={() => setSearch('plan')} />}
          <SatelliteIcon {...button} />
          <MyLocationIcon {...button} onPress={showCurrentPosition} />
        </View>
      </View>
      <PlaceDialog {...dialog} span={PLACE_SPAN} visible={search === 'area'} />
      <SearchLandPlanModal {...dialog} visible={search === 'plan'} />
    </View>
  );
});

const styles = StyleSheet.create({
  picker: { flex: 1 },
  field: { padding: 12, backgroundColor: colors.WHITE },
  map: { flex: 1 },
  buttons: { position: 'absolute', bottom: 16, end: 10 },
});
