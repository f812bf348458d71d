import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { increment } from '@/app/api/listing';
import { AppLayout } from '@/app/components';
import { HouseMarkerIcon } from '@/app/components/listing';
import { BaseMapView, MapMarker, SatelliteIcon } from '@/app/components/map';
import { noop } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { openAllowedUrl } from '@/platform/linking';
import { toast } from '@/ui-kit';

export function NearbyServicesScreen() {
  const { goBack } = useAppNavigation();
  const { location, listing, request } = useAppRoute<'NearbyServicesScreen'>().params ?? {};
  const hasLocation = Boolean(location?.lat && location.lng);

  useEffect(() => {
    if (!hasLocation) goBack();
  }, [hasLocation, goBack]);
  if (!location || !hasLocation) return null;

  const { lat, lng } = location;

  async function openNavigation() {
    if (listing?.id) increment({ id: listing.id, type: 'location' }).catch(noop);
    try {
      await openAllowedUrl(`google.navigation:q=${lat}+${lng}`);
    } catch {
      toast({ type: 'error', body: strings('error_google_map_is_not_installed') });
    }
  }

  return (
    <AppLayout headerText={strings('nearby_services')}>
      <View style={styles.map}>
        <BaseMapView
          initialRegion={{ latitude: lat, longitude: lng, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
          showsUserLocation
          rotateEnabled={false}
          pitchEnabled={false}
          style={StyleSheet.absoluteFill}
        >
          <MapMarker
            marker={{ id: listing?.id ?? request?.user_search_id ?? 'place', location }}
            anchor="center"
            onPress={openNavigation}
            accessibilityLabel={strings('location')}
          >
            <HouseMarkerIcon icon={MapPin} />
          </MapMarker>
        </BaseMapView>
        <View style={styles.satellite}>
          <SatelliteIcon visible height={60} width={50} iconSize={30} edge="start" />
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  satellite: { position: 'absolute', bottom: 24, start: 12 },
});
