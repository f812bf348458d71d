import { ScrollView, StyleSheet, View } from 'react-native';
import { HouseMarkerIcon } from '@/app/components/listing';
import { BaseMapView, MapMarker } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { hasLocation } from '@/app/core/helpers';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, Dimensions, getSize, rounded, shadows, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { ScreenSection } from '../parts/ScreenSection';

interface ProjectProps {
  project: RealEstateProjectDetails;
}

function LandmarkCard({ project }: ProjectProps) {
  return (
    <View style={styles.card}>
      <ScrollView nestedScrollEnabled tabIndex={0}>
        {project.nearby_landmarks?.map(({ landmark_id, name, distance_in_km }, index) => (
          <View key={landmark_id} style={[styles.row, index > 0 && styles.line]}>
            <TarvikText type="body-2" color={colors.GRAY_05} containerStyle={styles.name}>
              {name[appConfig.lang]}
            </TarvikText>
            <TarvikText type="body-2" fontWeight="medium">
              {distance_in_km === null ? '' : `${numberWithCommas(distance_in_km)} ${strings('km')}`}
            </TarvikText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

// The map's center lies south of the project (in degrees of latitude), so that the project is visible above
// the card.
const CENTER_OFFSET = 0.015;
const MAP_SPAN = 0.06;

export function NearbyLandmarks({ project }: ProjectProps) {
  if (!hasLocation(project)) {
    return (
      <ScreenSection title={strings('nearby_landmarks')}>
        <LandmarkCard project={project} />
      </ScreenSection>
    );
  }
  const { id, location } = project;
  return (
    <ScreenSection title={strings('nearby_landmarks')} isWide>
      <View style={styles.box}>
        <BaseMapView
          initialRegion={{
            latitude: location.lat - CENTER_OFFSET,
            longitude: location.lng,
            latitudeDelta: MAP_SPAN,
            longitudeDelta: MAP_SPAN,
            zoom: 7,
          }}
          isInScrollView
          scrollEnabled={false}
          rotateEnabled={false}
          pitchEnabled={false}
          style={StyleSheet.absoluteFill}
        >
          <MapMarker id="marker" marker={{ id, location }} anchor="center">
            <HouseMarkerIcon />
          </MapMarker>
        </BaseMapView>
        <View style={styles.over} pointerEvents="box-none">
          <LandmarkCard project={project} />
        </View>
      </View>
    </ScreenSection>
  );
}

const card = getSize(320, 185);

const styles = StyleSheet.create({
  box: { height: Dimensions.deviceWidth * 1.5, borderWidth: 1, borderColor: colors.GRAY_02 },
  over: { position: 'absolute', bottom: 10, start: 0, end: 0, alignItems: 'center' },
  card: {
    width: card.width,
    maxHeight: card.height,
    alignSelf: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.md,
    ...shadows.xs,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.GRAY_01 },
  name: { flex: 1 },
});
