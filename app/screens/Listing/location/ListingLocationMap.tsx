import { useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { HousePlace, ListingTitle, StillMap } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { Circle } from '@/platform/map';
import { colors, spacing, TarvikText, transparentColor } from '@/ui-kit';
import { StcCoverageButton } from './StcCoverageButton';

type Located = ShownListing & { location_circle_radius?: string | null };

// Only the list of private listings tells the size. Without it the place stays as vague as can be.
const LARGEST = 1000;
const smaller: Record<string, number> = { small: 500, accurate: 100 };

function Place({ listing: { id, location, private_listing, location_circle_radius } }: { listing: Located }) {
  if (!private_listing) return <HousePlace id={id} location={location} />;
  return (
    <Circle
      center={{ latitude: location.lat, longitude: location.lng }}
      radius={smaller[location_circle_radius ?? ''] ?? LARGEST}
      fillColor={transparentColor(colors.PRIMARY_06, 0.5)}
    />
  );
}

interface LocationProps {
  listing: Located;
  layoutRectangle?: LayoutRectangle;
  /** Called once, with the block's place on the page. */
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
        <StillMap
          key={listing.id}
          title={title}
          location={location}
          span={private_listing ? 0.05 : 0.1}
          onPress={
            private_listing ? undefined : () => navigate('NearbyServicesScreen', { location, listing })
          }
        >
          {location && <Place listing={listing} />}
        </StillMap>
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
