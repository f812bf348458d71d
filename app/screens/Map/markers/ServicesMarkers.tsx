import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { MapMarker } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { LocationInput } from '@/app/domain';
import { type MapService, openCallout } from '@/app/state';
import { colors, getSize } from '@/ui-kit';

const hasPlace = (service: MapService): service is MapService & { location: LocationInput } =>
  Number.isFinite(service.location?.lat) && Number.isFinite(service.location?.lng);

export const ServicesMarkers = memo(function ServicesMarkers() {
  const dispatch = useAppDispatch();
  const services = useAppSelector((state) => state.listing.services);

  return services.filter(hasPlace).map((service) => (
    <MapMarker
      key={service.id}
      id={`service-${service.id}`}
      marker={service}
      accessibilityLabel={service.name ?? undefined}
      onPress={() => dispatch(openCallout({ marker: service, type: 'service' }))}
    >
      <View style={styles.frame}>
        {service.logo && (
          <TarvikImage
            source={{ uri: `${appConfig.s3Images}/${service.logo}` }}
            style={styles.logo}
            resizeMode="contain"
          />
        )}
      </View>
    </MapMarker>
  ));
});

const styles = StyleSheet.create({
  frame: {
    ...getSize(25, 25),
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.GRAY_01,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  logo: { width: '75%', height: '75%' },
});
