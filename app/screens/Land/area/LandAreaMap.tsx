import { StyleSheet } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import type { MapRegion } from '@/app/core/config';
import { type LatLng, noPadding, Polygon } from '@/platform/map';
import { colors } from '@/ui-kit';
import { DistanceMarker } from '../DistanceMarker';
import { getPolygonSides } from './measures';
import { PointMarker } from './PointMarker';

interface LandAreaMapProps {
  initialRegion: MapRegion | null;
  points: LatLng[];
  onMoved: (region: MapRegion) => void;
}

/** Shows a piece of land on a satellite map, with the length of each side. */
export function LandAreaMap({ initialRegion, points, onMoved }: LandAreaMapProps) {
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
        // biome-ignore lint/suspicious/noArrayIndexKey: points have no id, only their position in the outline
        <PointMarker key={index} point={point} />
      ))}
      {getPolygonSides(points).map((side, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sides have no id, only their position in the outline
        <DistanceMarker key={index} point={side} />
      ))}
    </BaseMapView>
  );
}
