import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { TarvikImage } from '@/app/components';
import { MapMarker } from '@/app/components/map';
import type { MapRegion } from '@/app/core/config';
import { appConfig } from '@/app/core/config';
import { type Region, regions } from '@/app/domain';
import { colors, getSize, TarvikText } from '@/ui-kit';

const regionSpan = { latitudeDelta: 0.5746434079684164, longitudeDelta: 0.3667949994450055, zoom: 11 };

const ANIMATION_DURATION = 500;

function RegionMarker({ title }: { title: string }) {
  return (
    <View style={styles.circle}>
      <TarvikText color={colors.WHITE} textAlign="center" customStyle={styles.name}>
        {title}
      </TarvikText>
    </View>
  );
}

interface RegionsMarkersProps {
  flyTo: (region: MapRegion, options: { duration: number }) => void;
}

export const RegionsMarkers = memo(function RegionsMarkers({ flyTo }: RegionsMarkersProps) {
  const { nationalDay } = useConfigurations();

  const open = ({ lat, lng }: Region) =>
    flyTo({ latitude: lat, longitude: lng, ...regionSpan }, { duration: ANIMATION_DURATION });

  return regions.map((region) => {
    const name = region.name[appConfig.lang];
    return (
      <MapMarker
        key={name}
        id={name}
        marker={{ id: name, location: region.circle }}
        anchor="center"
        accessibilityLabel={name}
        onPress={() => open(region)}
      >
        {nationalDay ? (
          <TarvikImage source={{ uri: region.icon_png }} style={styles.picture} resizeMode="contain" />
        ) : (
          <RegionMarker title={name} />
        )}
      </MapMarker>
    );
  });
});

const circle = getSize(40, 40);

const styles = StyleSheet.create({
  picture: getSize(45, 45),
  circle: {
    // The circle becomes wider if the region's name doesn't fit.
    minWidth: circle.width,
    height: circle.height,
    paddingHorizontal: 4,
    borderRadius: 180,
    borderWidth: 1,
    borderColor: colors.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_05,
  },
  name: { fontSize: 11, lineHeight: 13 },
});
