import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import type { MapRegion } from '@/app/core/config';
import { type LatLng, noPadding, Polygon } from '@/platform/map';
import { colors } from '@/ui-kit';
import { DistanceMarker } from '../DistanceMarker';
import { sidesOf } from './measures';
import { PointMarker } from './PointMarker';

interface LandAreaMapProps {
  initialRegion: MapRegion | null;
  points: LatLng[];
  onMoved: (region: MapRegion) => void;
}

/** Drawn anew for a new point only, not for each move of the map. */
export const LandAreaMap = memo(function LandAreaMap({ initialRegion, points, onMoved }: LandAreaMapProps) {
  const sides = useMemo(() => sidesOf(points), [points]);
  return (
    <BaseMapView
      initialRegion={initialRegion}
      mapType="satellite"
      mapPadding={noPadding}
      style={StyleSheet.absoluteFill}
      capturable
      onRegionChange={onMoved}
      onRegionChangeComplete={onMoved}
    >
      {points.length > 0 && (
        <Polygon
          coordinates={points}
          fillColor={`${colors.BLUE_05}88`}
          strokeColor={colors.BLUE_05}
          strokeWidth={2}
        />
      )}
      {points.map((point, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a point is its place in the outline
        <PointMarker key={index} point={point} />
      ))}
      {sides.map((side, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: so is a side
        <DistanceMarker key={index} point={side} />
      ))}
    </BaseMapView>
  );
});
