import {
  Camera,
  type CameraRef,
  Images,
  Map as LibraryMap,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { type RefObject, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  buildBaseMapStyle,
  defaultAttributionPosition,
  GROUND,
  getMapAttribution,
  getTileUrl,
  palettes,
} from './mapStyle';
import { findMarkerAt, MarkerPressesContext, type PlacedMarker } from './markerPresses';
import { PlaceNames } from './PlaceNames';
import {
  getBounds,
  getCameraForRegion,
  getUncoveredSize,
  getVisibleRegion,
  isSameRegion,
  LEVEL_OFFSET,
  noPadding,
  type Size,
  toLngLat,
} from './region';
import { mapSettings } from './settings';
import type { LatLng, MapType, MapViewHandle, MapViewProps, Region } from './types';
import { UserLocation } from './UserLocation';
import { useMoveMapWhenRegionChanges } from './useMoveMapWhenRegionChanges';

const groundImages = {
  [`${GROUND}-standard`]: require('./ground-standard.png'),
  [`${GROUND}-satellite`]: require('./ground-satellite.png'),
};

// Map styles as JSON text. They are cached, because building one on every render would be slow.
const stylesByKey = new Map<string, string>();

function getMapStyle(type: MapType) {
  const key = `${type} ${getTileUrl(type, mapSettings)}`;
  const cachedStyle = stylesByKey.get(key);
  if (cachedStyle) return cachedStyle;
  const mapStyle = JSON.stringify(buildBaseMapStyle(type, mapSettings, require('@/public/map/shapes.json')));
  stylesByKey.set(key, mapStyle);
  return mapStyle;
}

export function MapView(props: MapViewProps) {
  const { ref, region, mapType = 'standard', mapPadding = noPadding, style, onLayout } = props;
  const { scrollEnabled = true, zoomEnabled = true, rotateEnabled = true, pitchEnabled = true } = props;
  const { minZoomLevel = 1, maxZoomLevel = 21, showsUserLocation, children } = props;
  const { attributionPosition = defaultAttributionPosition } = props;
  const [initialCamera, setInitialCamera] = useState<{ center: [number, number]; zoom: number } | null>(null);
  const [shownRegion, setShownRegion] = useState<Region | null>(null);
  const [boundaries, setBoundaries] = useState<[number, number, number, number]>();
  const [isLoaded, setIsLoaded] = useState(false);
  const camera = useRef<CameraRef>(null);
  const firstRegion = useRef<Region | null>(null);
  const currentRegion = useRef<Region | null>(null);
  const reportedRegion = useRef<Region | null>(null);
  const pendingActions = useRef<((camera: CameraRef) => void)[]>([]);
  const size = useRef<Size>({ width: 1, height: 1 });

  const handle = useMemo<MapViewHandle>(() => {
    // The camera can move once it has reported a region. Don't wait for the map tiles, which may load slowly.
    const runWhenReady = (action: (target: CameraRef) => void) =>
      currentRegion.current && camera.current
        ? action(camera.current)
        : void pendingActions.current.push(action);
    return {
      animateToRegion: (target, duration = 500) =>
        runWhenReady((view) => {
          const { center, zoom } = getCameraForRegion(target, getUncoveredSize(size.current, mapPadding));
          view.easeTo({ center: toLngLat(center), zoom, duration });
        }),
      fitToCoordinates(points, { edgePadding = noPadding, animated = true } = {}) {
        const bounds = getBounds(points);
        if (bounds) {
          runWhenReady((view) =>
            view.fitBounds(bounds, { padding: edgePadding, duration: animated ? 500 : 0, easing: 'ease' }),
          );
        }
      },
      setMapBoundaries: (northEast, southWest) =>
        setBoundaries(getBounds([northEast, southWest]) ?? undefined),
      getRegion: () => currentRegion.current,
    };
  }, [mapPadding]);
  useImperativeHandle(ref, () => handle, [handle]);
  useMoveMapWhenRegionChanges(region, reportedRegion, shownRegion ? handle : null);

  const [markerPresses] = useState(() => {
    const markers = new Set<RefObject<PlacedMarker>>();
    const press = (coordinate: LatLng, fallback?: () => void) => {
      const zoom = (currentRegion.current?.zoom ?? LEVEL_OFFSET) - LEVEL_OFFSET;
      (findMarkerAt(coordinate, zoom, markers)?.onPress ?? fallback)?.();
    };
    return { markers, press };
  });

  const updateRegion = ({ center: [longitude, latitude], zoom }: ViewState) => {
    const newRegion = getVisibleRegion(
      { center: { latitude, longitude }, zoom },
      getUncoveredSize(size.current, mapPadding),
    );
    firstRegion.current ??= newRegion;
    currentRegion.current = newRegion;
    return newRegion;
  };
  // While the map loads, it also moves to its initial region. Don't report this as a change.
  const isInitial = (newRegion: Region) =>
    !isLoaded && !reportedRegion.current && isSameRegion(newRegion, firstRegion.current);
  const onLoaded = () => {
    setIsLoaded(true);
    props.onMapReady?.();
  };
  const isStatic = !scrollEnabled && !zoomEnabled && !rotateEnabled && !pitchEnabled && !props.onPress;

  return (
    <View
      style={[styles.frame, { backgroundColor: palettes[mapType].land }, style]}
      pointerEvents={isStatic ? 'none' : 'auto'}
      accessibilityLabel={props.accessibilityLabel}
      onTouchMove={props.onTouchMove}
      onTouchEnd={props.onTouchEnd}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        if (width > 0 && height > 0) {
          size.current = { width, height };
          const { center, zoom } = getCameraForRegion(
            region ?? props.initialRegion,
            getUncoveredSize(size.current, mapPadding),
          );
          setInitialCamera((previous) => previous ?? { center: toLngLat(center), zoom });
        }
        onLayout?.(event);
      }}
    >
      {initialCamera ? (
        <LibraryMap
          style={StyleSheet.absoluteFill}
          mapStyle={getMapStyle(mapType)}
          // By default, the map is drawn on a surface, which isn't in step with other views: markers drift
          // while the map moves, and the map lags behind while the screen scrolls.
          androidView="texture"
          contentInset={mapPadding}
          attribution={false}
          logo={false}
          compass={false}
          dragPan={scrollEnabled}
          touchZoom={zoomEnabled}
          doubleTapZoom={zoomEnabled}
          doubleTapHoldZoom={zoomEnabled}
          touchRotate={rotateEnabled}
          touchPitch={pitchEnabled}
          onPress={({ nativeEvent: { lngLat } }) => {
            const coordinate = { longitude: lngLat[0], latitude: lngLat[1] };
            markerPresses.press(coordinate, () => props.onPress?.(coordinate));
          }}
          onRegionWillChange={({ nativeEvent }) => {
            const newRegion = updateRegion(nativeEvent);
            const isGesture = nativeEvent.userInteraction;
            if (isGesture || !isInitial(newRegion)) props.onRegionChangeStart?.(newRegion, { isGesture });
          }}
          onRegionIsChanging={
            props.onRegionChange
              ? ({ nativeEvent }) =>
                  props.onRegionChange?.(updateRegion(nativeEvent), {
                    isGesture: nativeEvent.userInteraction,
                  })
              : undefined
          }
          onRegionDidChange={({ nativeEvent }) => {
            const newRegion = updateRegion(nativeEvent);
            setShownRegion(newRegion);
            if (camera.current) {
              for (const action of pendingActions.current.splice(0)) action(camera.current);
            }
            if (!isInitial(newRegion)) {
              reportedRegion.current = newRegion;
              props.onRegionChangeComplete?.(newRegion, { isGesture: nativeEvent.userInteraction });
            }
          }}
          onDidFinishLoadingMap={isLoaded ? undefined : onLoaded}
        >
          <Camera
            ref={camera}
            initialViewState={initialCamera}
            minZoom={minZoomLevel - LEVEL_OFFSET}
            maxZoom={maxZoomLevel - LEVEL_OFFSET}
            maxBounds={boundaries}
          />
          <Images images={groundImages} />
          <PlaceNames region={shownRegion ?? region ?? props.initialRegion} type={mapType} />
          {showsUserLocation ? <UserLocation /> : null}
          <MarkerPressesContext value={markerPresses}>{children}</MarkerPressesContext>
        </LibraryMap>
      ) : null}
      <Text
        allowFontScaling={false}
        style={[styles.credit, attributionPosition, { color: palettes[mapType].text }]}
      >
        {getMapAttribution(mapType, mapSettings)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  credit: { position: 'absolute', fontSize: 8, opacity: 0.7, pointerEvents: 'none' },
});
