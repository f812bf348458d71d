import {
  Camera,
  type CameraRef,
  Images,
  Map as LibraryMap,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { type RefObject, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { creditFor, GROUND, groundStyle, lowerEnd, palettes, tilesFor } from './look';
import { MarkerPressesContext, markerAt, type StandingMarker } from './markerPresses';
import { Names } from './Names';
import {
  boundsOf,
  cameraFor,
  freeSize,
  LEVEL_OFFSET,
  noPadding,
  regionOf,
  type Size,
  toPosition,
} from './region';
import { mapSettings } from './settings';
import type { LatLng, MapType, MapViewHandle, MapViewProps, Region } from './types';
import { UserLocation } from './UserLocation';
import { useFollowRegion } from './useFollowRegion';

const grounds = {
  [`${GROUND}-standard`]: require('./ground-standard.png'),
  [`${GROUND}-satellite`]: require('./ground-satellite.png'),
};

// The look is handed over as text: made once, it costs nothing when a map is drawn anew.
const looks = new Map<string, string>();

function lookOf(type: MapType) {
  const key = `${type} ${tilesFor(type, mapSettings)}`;
  const known = looks.get(key);
  if (known) return known;
  const look = JSON.stringify(groundStyle(type, mapSettings, require('@/public/map/shapes.json')));
  looks.set(key, look);
  return look;
}

export function MapView(props: MapViewProps) {
  const { ref, region, mapType = 'standard', mapPadding = noPadding, labels, style, onLayout } = props;
  const { scrollEnabled = true, zoomEnabled = true, rotateEnabled = true, pitchEnabled = true } = props;
  const { minZoomLevel = 1, maxZoomLevel = 21, showsUserLocation, capturable, children } = props;
  const { attributionPosition = lowerEnd } = props;
  const [size, setSize] = useState<Size | null>(null);
  const [first, setFirst] = useState<{ center: [number, number]; zoom: number } | null>(null);
  const [shown, setShown] = useState<Region | null>(null);
  const [boundaries, setBoundaries] = useState<[number, number, number, number]>();
  const [isReady, setIsReady] = useState(false);
  const camera = useRef<CameraRef>(null);
  const current = useRef<Region | null>(null);
  const reported = useRef<Region | null>(null);
  const waiting = useRef<((camera: CameraRef) => void)[]>([]);
  const latest = useRef({ size, mapPadding });
  useLayoutEffect(() => {
    latest.current = { size, mapPadding };
  });

  const handle = useMemo<MapViewHandle>(() => {
    const free = () => freeSize(latest.current.size ?? { width: 1, height: 1 }, latest.current.mapPadding);
    const run = (action: (target: CameraRef) => void) =>
      isReady && camera.current ? action(camera.current) : void waiting.current.push(action);
    return {
      animateToRegion: (target, duration = 500) =>
        run((view) => {
          const { center, zoom } = cameraFor(target, free());
          view.easeTo({ center: toPosition(center), zoom, duration });
        }),
      fitToCoordinates(points, { edgePadding = noPadding, animated = true } = {}) {
        const bounds = boundsOf(points);
        if (bounds) {
          run((view) =>
            view.fitBounds(bounds, { padding: edgePadding, duration: animated ? 500 : 0, easing: 'ease' }),
          );
        }
      },
      setMapBoundaries: (northEast, southWest) =>
        setBoundaries(boundsOf([northEast, southWest]) ?? undefined),
      getRegion: () => current.current,
    };
  }, [isReady]);
  useImperativeHandle(ref, () => handle, [handle]);
  useFollowRegion(region, reported, isReady ? handle : null);

  const [presses] = useState(() => {
    const markers = new Set<RefObject<StandingMarker>>();
    const press = (place: LatLng, otherwise?: () => void) => {
      const zoom = (current.current?.zoom ?? LEVEL_OFFSET) - LEVEL_OFFSET;
      (markerAt(place, zoom, markers)?.onPress ?? otherwise)?.();
    };
    return { markers, press };
  });

  const regionFrom = ({ center: [longitude, latitude], zoom }: ViewState) => {
    const moved = regionOf(
      { center: { latitude, longitude }, zoom },
      freeSize(size ?? { width: 1, height: 1 }, mapPadding),
    );
    current.current = moved;
    return moved;
  };
  const onReady = () => {
    setIsReady(true);
    if (camera.current) {
      for (const action of waiting.current.splice(0)) action(camera.current);
    }
    props.onMapReady?.();
  };
  const isStill = !scrollEnabled && !zoomEnabled && !rotateEnabled && !pitchEnabled && !props.onPress;

  return (
    <View
      style={[styles.frame, { backgroundColor: palettes[mapType].land }, style]}
      pointerEvents={isStill ? 'none' : 'auto'}
      accessibilityLabel={props.accessibilityLabel}
      onTouchMove={props.onTouchMove}
      onTouchEnd={props.onTouchEnd}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        if (width > 0 && height > 0) {
          setSize({ width, height });
          const { center, zoom } = cameraFor(
            region ?? props.initialRegion,
            freeSize({ width, height }, mapPadding),
          );
          setFirst((known) => known ?? { center: toPosition(center), zoom });
        }
        onLayout?.(event);
      }}
    >
      {first ? (
        <LibraryMap
          style={StyleSheet.absoluteFill}
          mapStyle={lookOf(mapType)}
          // A surface keeps its square corners and lags behind a page that scrolls.
          androidView={capturable || isStill ? 'texture' : 'surface'}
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
            const place = { longitude: lngLat[0], latitude: lngLat[1] };
            presses.press(place, () => props.onPress?.(place));
          }}
          onLongPress={({ nativeEvent: { lngLat } }) =>
            props.onLongPress?.({ longitude: lngLat[0], latitude: lngLat[1] })
          }
          onRegionWillChange={({ nativeEvent }) =>
            props.onRegionChangeStart?.(regionFrom(nativeEvent), { isGesture: nativeEvent.userInteraction })
          }
          onRegionIsChanging={
            props.onRegionChange
              ? ({ nativeEvent }) =>
                  props.onRegionChange?.(regionFrom(nativeEvent), { isGesture: nativeEvent.userInteraction })
              : undefined
          }
          onRegionDidChange={({ nativeEvent }) => {
            const moved = regionFrom(nativeEvent);
            setShown(moved);
            // The map's own first placing is no move.
            if (isReady) {
              reported.current = moved;
              props.onRegionChangeComplete?.(moved, { isGesture: nativeEvent.userInteraction });
            }
          }}
          onDidFinishLoadingMap={isReady ? undefined : onReady}
        >
          <Camera
            ref={camera}
            initialViewState={first}
            minZoom={minZoomLevel - LEVEL_OFFSET}
            maxZoom={maxZoomLevel - LEVEL_OFFSET}
            maxBounds={boundaries}
          />
          <Images images={grounds} />
          {tilesFor(mapType, mapSettings) ? null : (
            <Names region={shown ?? region ?? props.initialRegion} type={mapType} labels={labels} />
          )}
          {showsUserLocation ? <UserLocation /> : null}
          <MarkerPressesContext value={presses}>{children}</MarkerPressesContext>
        </LibraryMap>
      ) : null}
      <Text
        allowFontScaling={false}
        style={[styles.credit, attributionPosition, { color: palettes[mapType].text }]}
      >
        {creditFor(mapType, mapSettings)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  credit: { position: 'absolute', fontSize: 8, opacity: 0.7, pointerEvents: 'none' },
});
