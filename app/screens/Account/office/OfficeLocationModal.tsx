import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '@/app/components';
import {
  BaseMapView,
  CenteredMarker,
  MapTransparentInfo,
  MyLocationIcon,
  SatelliteIcon,
} from '@/app/components/map';
import { isInsideSaudi } from '@/app/core/helpers';
import { useAppDispatch } from '@/app/core/store';
import { closeGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { type MapViewHandle, noPadding } from '@/platform/map';
import { useAppWindowSize } from '@/platform/window';
import { toast } from '@/ui-kit';
import { useUpdateOfficeLocation } from './useUpdateOfficeLocation';

export function OfficeLocationModal() {
  const dispatch = useAppDispatch();
  const { height } = useAppWindowSize();
  const map = useRef<MapViewHandle>(null);
  const { updateLocation, isPending, region, setRegion, getCurrentRegion, ignoreLatePosition } =
    useUpdateOfficeLocation();
  const [initialRegion] = useState(region);
  const [hasMoved, setHasMoved] = useState(false);

  async function showCurrentPosition() {
    const currentRegion = await getCurrentRegion();
    if (!currentRegion) return;
    setHasMoved(true);
    map.current?.animateToRegion(currentRegion);
  }

  function saveLocation() {
    const { latitude: lat, longitude: lng } = region;
    if (!isInsideSaudi(lat, lng)) {
      return toast({ type: 'info', body: strings('select_location_inside_saudi') });
    }
    updateLocation({ lat, lng });
    dispatch(closeGlobalModal());
  }

  return (
    <View>
      <View style={{ height: 0.6 * height }}>
        {Boolean(initialRegion.latitude && initialRegion.longitude) && (
          <BaseMapView
            ref={map}
            initialRegion={initialRegion}
            mapPadding={noPadding}
            rotateEnabled={false}
            onRegionChangeStart={(_, { isGesture }) => isGesture && ignoreLatePosition()}
            onRegionChange={(newRegion, { isGesture }) => {
              setRegion(newRegion);
              if (isGesture) setHasMoved(true);
            }}
          />
        )}
        <CenteredMarker />
        <MapTransparentInfo text={strings('choose_office_hint')} visible={!hasMoved} />
        <View style={styles.buttons} pointerEvents="box-none">
          <SatelliteIcon iconSize={22} />
          <MyLocationIcon iconSize={22} onPress={showCurrentPosition} />
        </View>
      </View>
      <SubmitButton title={strings('choose_office_location')} loading={isPending} onPress={saveLocation} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', bottom: 16, end: 12 },
});
