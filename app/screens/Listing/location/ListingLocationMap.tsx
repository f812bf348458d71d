import { useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { HouseMapMarker, ListingTitle, StaticMap } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { Circle } from '@/platform/map';
import { colors, spacing, TarvikText, transparentColor } from '@/ui-kit';
import { StcCoverageButton } from './StcCoverageButton';

type LocatedListing = ShownListing & { location_circle_radius?: string | null };

// Radius in meters of the circle that hides a private listing's exact location. Used if
// `location_circle_radius` is missing or unknown: the largest radius is the safest for the owner's privacy.
const DEFAULT_RADIUS = 1000;
const radiusBySize: Record<string, number> = { small: 500, accurate: 100 };

function LocationMarker({
  listing: { id, location, private_listing, location_circle_radius },
}: {
  listing: LocatedListing;
}) {
  if (!private_listing) return <HouseMapMarker id={id} location={location} />;
  return (
    <Circle
      center={{ latitude: location.lat, longitude: location.lng }}
      radius={radiusBySize[location_circle_radius ?? ''] ?? DEFAULT_RADIUS}
      fillColor={transparentColor(colors.PRIMARY_06, 0.5)}
    />
  );
}

interface LocationProps {
  listing: LocatedListing;
  layoutRectangle?: LayoutRectangle;
  /** Called once, with the position and size of this section. */
  setLayout?: (layout: LayoutRectangle) => void;
}

export function ListingLocationMap({ listing, layoutRectangle, setLayout }: LocationProps) {
  const { navigate } = useAppNavigation();
  const isReported = useRef(Boolean(layoutRectangle));
  const { location, private_listing } = listing;
  const title = strings(private_listing ? 'approximate_location' : 'ad_detail_location_surrounding');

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
        <StaticMap
          title={title}
          location={location}
          span={private_listing ? 0.05 : 0.1}
          onPress={
            private_listing ? undefined : () => navigate('NearbyServicesScreen', { location, listing })
          }
        >
          {location && <LocationMarker listing={listing} />}
        </StaticMap>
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
  row: { flexDirection: 'row' },
});
