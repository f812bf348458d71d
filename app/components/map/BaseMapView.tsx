import type { Ref } from 'react';
import { floatRegion, isValidRegion } from '@/app/core/helpers';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { MapView, type MapViewHandle, type MapViewProps } from '@/platform/map';
import { useIsFieldLocked } from '@/ui-kit';

interface BaseMapViewProps extends Omit<MapViewProps, 'initialRegion' | 'ref'> {
  initialRegion: MapViewProps['initialRegion'] | null;
  ref?: Ref<MapViewHandle>;
}

const lockedProps = { scrollEnabled: false, zoomEnabled: false };
const defaultPadding = { top: 0, right: 0, bottom: 40, left: 0 };

/** The base of all maps in the app. Shows nothing without a valid region. */
export function BaseMapView({ initialRegion, ...props }: BaseMapViewProps) {
  const isLocked = useIsFieldLocked();
  const mapType = useAppSelector((state) => state.general.mapType);
  if (!isValidRegion(initialRegion)) return null;
  return (
    <MapView
      initialRegion={floatRegion(initialRegion)}
      mapType={mapType}
      mapPadding={defaultPadding}
      accessibilityLabel={strings('map')}
      {...props}
      {...(isLocked && lockedProps)}
    />
  );
}
