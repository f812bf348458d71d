import { StyleSheet, View } from 'react-native';
import { BaseMapView, ListingMarker, listingMarkerColor, MapMarker } from '@/app/components/map';
import { getShortPrice, type ListingFields } from '@/app/domain';
import { strings } from '@/app/texts';
import { Circle, noPadding } from '@/platform/map';
import { colors, getSize, rounded, TarvikNumberInput, transparentColor } from '@/ui-kit';
import { ReachLine } from './ReachLine';
import { useGrowingRadius } from './useGrowingRadius';
import type { ViewPercentages } from './useViewPercentages';

interface MapPreviewProps {
  listing: ListingFields & { range_price?: number | null };
  reach: ViewPercentages;
  /** In metres. */
  radius: number;
  setRadius: (radius: number) => void;
}

const DEGREE = 111000;
const START_SPAN = 0.09;

// A little more than the circle, whatever its size.
const spanOf = (radius: number) => radius / DEGREE + radius * 0.00003;

/** The listing as the map will show it, and how far its promotion reaches. */
export function MapPreview({ listing, reach, radius, setRadius }: MapPreviewProps) {
  const center = { latitude: listing.location.lat, longitude: listing.location.lng };
  const drawnRadius = useGrowingRadius(2 * radius);
  const regionOf = (span: number) => ({ ...center, latitudeDelta: span, longitudeDelta: span });
  const color = listingMarkerColor({ ...listing, sov_campaign_id: 1 }, {}).gms;
  const price = getShortPrice(listing);

  return (
    <>
      <View style={styles.frame}>
        <BaseMapView
          initialRegion={regionOf(START_SPAN)}
          region={regionOf(spanOf(radius))}
          mapPadding={noPadding}
          scrollEnabled={false}
          zoomEnabled={false}
          rotateEnabled={false}
          pitchEnabled={false}
        >
          <Circle
            center={center}
            radius={drawnRadius}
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
      {reach && <ReachLine text="radius_view_percentage" share={reach.radius_view_percentage} />}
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
