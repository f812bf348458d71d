import { memo, type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BaseMapView } from '@/app/components/map';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { AREA_REGION } from '@/app/domain';
import { closeCallout, setIsMapMoving } from '@/app/state';
import type { AttributionPosition, EdgePadding, MapViewHandle } from '@/platform/map';
import { BookableProjectMarkers } from './markers/BookableProjectMarkers';
import { ListingMarkers } from './markers/ListingMarkers';
import { RegionsMarkers } from './markers/RegionsMarkers';
import { ServicesMarkers } from './markers/ServicesMarkers';
import { useIsCountryView } from './useIsCountryView';
import { useSyncMapWithSearch } from './useSyncMapWithSearch';

const defaultPadding = { top: 100, right: 0, bottom: 40, left: 0 };

interface MapViewProps {
  mapStyle?: StyleProp<ViewStyle>;
  showMarkers?: boolean;
  /** Space at the map's edges that other views cover. Must be the same object on every render. */
  padding?: EdgePadding;
  attributionPosition?: AttributionPosition;
  children?: ReactNode;
}

/** Shows the map where users search for listings. When zoomed out, shows only the regions of the country. */
export const MapView = memo(function MapView({
  mapStyle,
  showMarkers = true,
  padding = defaultPadding,
  attributionPosition,
  children,
}: MapViewProps) {
  const map = useRef<MapViewHandle>(null);
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => state.filter.region);
  const isMapMoving = useAppSelector((state) => state.general.isMapMoving);
  const { onRegionChangeComplete, keepInCountry, flyTo, onLayout } = useSyncMapWithSearch(map, padding);
  const isCountryView = useIsCountryView();

  return (
    <BaseMapView
      ref={map}
      style={[StyleSheet.absoluteFill, mapStyle]}
      initialRegion={region}
      showsUserLocation={!isCountryView}
      // In the country view, users press a region's circle to zoom in, so the map doesn't need to scroll.
      // Without markers, there are no circles, so the map scrolls.
      scrollEnabled={!isCountryView || !showMarkers}
      rotateEnabled={false}
      minZoomLevel={AREA_REGION.zoom}
      maxZoomLevel={17}
      mapPadding={padding}
      attributionPosition={attributionPosition}
      onLayout={onLayout}
      onMapReady={keepInCountry}
      onRegionChangeComplete={(newRegion, details) => onRegionChangeComplete(newRegion, details, map.current)}
      onTouchMove={() => {
        if (!isMapMoving) dispatch(setIsMapMoving({ isMapMoving: true }));
      }}
      onTouchEnd={() => dispatch(setIsMapMoving({ isMapMoving: false }))}
      onPress={() => dispatch(closeCallout())}
    >
      {showMarkers && isCountryView && <RegionsMarkers flyTo={flyTo} />}
      {showMarkers && !isCountryView && <BookableProjectMarkers />}
      {showMarkers && !isCountryView && <ServicesMarkers />}
      {showMarkers && !isCountryView && <ListingMarkers />}
      {children}
    </BaseMapView>
  );
});
