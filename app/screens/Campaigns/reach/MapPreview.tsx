import { StyleSheet, View } from 'react-native';
import { BaseMapView, ListingMarker, listingMarkerColor, MapMarker } from '@/app/components/map';
import { formatMapPrice, type ListingFields } from '@/app/domain';
import { strings } from '@/app/texts';
import { Circle, noPadding } from '@/platform/map';
import { colors, getSize, rounded, TarvikNumberInput, transparentColor } from '@/ui-kit';
import { ReachPercentage } from './ReachPercentage';
import { useAnimatedRadius } from './useAnimatedRadius';
import type { ViewPercentages } from './useEstimatedViewPercentages';

interface MapPreviewProps {
  listing: ListingFields & { range_price?: number | null };
  reach: ViewPercentages;
  /** The radius in meters. */
  radius: number;
  setRadius: (radius: number) => void;
}

const METERS_PER_DEGREE = 111000;
const INITIAL_SPAN = 0.09;

// Returns the latitude span at which the map shows the whole circle, with a small margin.
const getMapSpan = (radius: number) => radius / METERS_PER_DEGREE + radius * 0.00003;

/** Shows how the promoted listing will look on the map, and how far the promotion reaches. */
export function MapPreview({ listing, reach, radius, setRadius }: MapPreviewProps) {
  const center = { latitude: listing.location.lat, longitude: listing.location.lng };
  const animatedRadius = useAnimatedRadius(2 * radius);
  const getRegion = (span: number) => ({ ...center, latitudeDelta: span, longitudeDelta: span });
  const color = listingMarkerColor({ ...listing, sov_campaign_id: 1 }, {}).gms;
  const price = formatMapPrice(listing);

  return (
    <>
      <View style={styles.frame}>
        <BaseMapView
          initialRegion={getRegion(INITIAL_SPAN)}
          region={getRegion(getMapSpan(radius))}
          mapPadding={noPadding}
          scrollEnabled={false}
          zoomEnabled={false}
          rotateEnabled={false}
          pitchEnabled={false}
        >
          <Circle
            center={center}
            radius={animatedRadius}
            fillColor={transparentColor(colors.GRAY_03, 0.4)}
            strokeColor={colors.GRAY_03}
          />
          <MapMarker marker={listing} zIndex={color.zIndex}>
            <ListingMarker price={price} isPublished color={color} />
          </MapMarker>
        </BaseMapView>
        <TarvikNumberInput
          containerStyle={styles.radius}
          value={radius / 1000}
          minValue={2}
          maxValue={10}
          valueLabel={strings('km')}
          accessibilityLabel={strings('distance')}
          onChangeValue={(kilometres) => setRadius(kilometres * 1000)}
        />
      </View>
      {reach && <ReachPercentage text="radius_view_percentage" fraction={reach.radius_view_percentage} />}
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: getSize(336, 250).height,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    ...rounded.md,
  },
  radius: { position: 'absolute', bottom: 20, end: 10, width: '40%' },
});
