import { useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { BaseMapView, MapMarker } from '@/app/components/map';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { Circle } from '@/platform/map';
import { BaseTarvikPressable, colors, rounded, spacing, TarvikText, transparentColor } from '@/ui-kit';
import { ListingTitle } from '../details/ListingTitle';
import type { ShownListing } from '../types';
import { HouseMarker } from './HouseMarker';
import { StcCoverageButton } from './StcCoverageButton';

type Located = ShownListing & { location_circle_radius?: string | null };

const radii: Record<string, number> = { big: 1000, small: 500, accurate: 100 };

// The marker stands a little south of the place, out of the way of its surroundings.
const MARKER_OFFSET = 0.017;

// A still map of the surroundings.
function Surroundings({ listing }: { listing: Located }) {
  const { location, private_listing } = listing;
  const { lat, lng } = location;
  const delta = private_listing ? 0.05 : 0.1;
  return (
    <BaseMapView
      initialRegion={{ latitude: lat, longitude: lng, latitudeDelta: delta, longitudeDelta: delta, zoom: 11 }}
      scrollEnabled={false}
      zoomEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      style={StyleSheet.absoluteFill}
    >
      {private_listing ? (
        <Circle
          center={{ latitude: lat, longitude: lng }}
          radius={radii[listing.location_circle_radius ?? ''] ?? 100}
          fillColor={transparentColor(colors.PRIMARY_06, 0.5)}
        />
      ) : (
        <MapMarker marker={{ id: listing.id, location: { lat: lat - MARKER_OFFSET, lng } }} anchor="center">
          <HouseMarker />
        </MapMarker>
      )}
    </BaseMapView>
  );
}

interface LocationProps {
  listing: Located;
  layoutRectangle?: LayoutRectangle;
  /** Told once where the block stands. */
  setLayout?: (layout: LayoutRectangle) => void;
}

export function ListingLocationMap({ listing, layoutRectangle, setLayout }: LocationProps) {
  const { navigate } = useAppNavigation();
  const isReported = useRef(Boolean(layoutRectangle));
  const title = strings(listing.private_listing ? 'approximate_location' : 'ad_detail_location_surrounding');

  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (isReported.current || !setLayout) return;
        isReported.current = true;
        setLayout(nativeEvent.layout);
      }}
    >
      <ListingTitle>{title}</ListingTitle>
      <View style={styles.block}>
        <BaseTarvikPressable
          containerStyle={styles.frame}
          accessibilityRole="button"
          accessibilityLabel={title}
          disabled={Boolean(listing.private_listing)}
          onPress={() => navigate('NearbyServicesScreen', { location: listing.location, listing })}
        >
          <View style={styles.map} pointerEvents="none">
            {listing.location && <Surroundings key={listing.id} listing={listing} />}
          </View>
        </BaseTarvikPressable>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {listing.address}
        </TarvikText>
        <View style={styles.row}>
          <StcCoverageButton />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { ...spacing.px4, gap: 12 },
  frame: { borderWidth: 1, borderColor: colors.GRAY_02, ...rounded.sm },
  map: { height: 170, overflow: 'hidden' },
  row: { flexDirection: 'row' },
});
