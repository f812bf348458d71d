import type { Ref } from 'react';
import { floatRegion, isValidRegion } from '@/app/core/helpers';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { MapView, type MapViewHandle, type MapViewProps } from '@/platform/map';
import { useIsLocked } from '@/ui-kit';

interface BaseMapViewProps extends Omit<MapViewProps, 'initialRegion' | 'ref'> {
  initialRegion: MapViewProps['initialRegion'] | null;
  ref?: Ref<MapViewHandle>;
}

const still = { scrollEnabled: false, zoomEnabled: false };
const defaultPadding = { top: 0, right: 0, bottom: 40, left: 0 };

/** Every map of the client. Without a valid region there is no map yet. */
export function BaseMapView({ initialRegion, ...props }: BaseMapViewProps) {
  const isLocked = useIsLocked();
  const mapType = useAppSelector((state) => state.general.mapType);
  if (!isValidRegion(initialRegion)) return null;
  return (
    <MapView
      initialRegion={floatRegion(initialRegion)}
      mapType={mapType}
      mapPadding={defaultPadding}
      accessibilityLabel={strings('map')}
      {...props}
      {...(isLocked && still)}
    />
  );
}
