import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import { asList } from '@/app/core/helpers';
import { type MapViewProps, Polygon } from '@/platform/map';
import { DistanceMarker } from '../DistanceMarker';
import { formatPoints, type GisBlock, type GisParcel, getLandOutline } from './parcelShapes';

interface LandSearchMapProps extends Pick<MapViewProps, 'region' | 'onPress' | 'onRegionChangeComplete'> {
  parcel?: GisParcel | null;
  blocks?: GisBlock[] | null;
}

const blockStyle = { fillColor: '#00D4A055', strokeColor: '#00D4A0', strokeWidth: 3 };
// Shows the map attribution at the top, because the search form and the result cover the bottom of the map.
const attributionPosition = { top: 4, start: 4 };
const parcelStyle = {
  fillColor: 'rgba(0, 0, 255, 0.50)',
  strokeColor: 'rgba(0, 0, 255, 0.55)',
  strokeWidth: 3,
};

const NearbyBlocks = memo(function NearbyBlocks({ blocks }: Pick<LandSearchMapProps, 'blocks'>) {
  return asList(blocks).map((block) => (
    <Polygon key={`${block.plan}-${block.parcel}`} coordinates={getLandOutline(block)} {...blockStyle} />
  ));
});

export function LandSearchMap({ parcel, blocks, region, ...events }: LandSearchMapProps) {
  const outline = useMemo(() => getLandOutline(parcel), [parcel]);
  const sides = useMemo(
    () =>
      formatPoints(parcel).map(({ coords: { lat, lng }, value }) => ({
        center: { latitude: lat, longitude: lng },
        distance: value,
      })),
    [parcel],
  );
  return (
    <BaseMapView
      initialRegion={region ?? null}
      region={region}
      mapType="satellite"
      style={StyleSheet.absoluteFill}
      capturable
      attributionPosition={attributionPosition}
      {...events}
    >
      <NearbyBlocks blocks={blocks} />
      {/* The key remounts the parcel's polygon when the blocks load, so that the parcel stays on top. */}
      {outline.length > 0 && <Polygon key={asList(blocks).length} coordinates={outline} {...parcelStyle} />}
      {sides.map((side, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sides have no id, only their position in the outline
        <DistanceMarker key={index} point={side} />
      ))}
    </BaseMapView>
  );
}
