import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  addMapCss,
  type BrowserMap,
  type BrowserMapEvents,
  createBrowserMap,
  type MapLibrary,
} from './browserMap';
import { createMarkerLayer, type MarkerLayer } from './browserMarkers';
import { MapContext } from './MapContext';
import { defaultAttributionPosition, getMapAttribution, palettes } from './mapStyle';
import { PlaceNames } from './PlaceNames';
import { createFlatProjection, getInitialCamera, noPadding } from './region';
import { mapSettings } from './settings';
import type { MapViewProps, Region } from './types';
import { UserLocation } from './UserLocation.web';
import { useMoveMapWhenRegionChanges } from './useMoveMapWhenRegionChanges';

const RETRY_DELAY = 5000;
const MAX_MARKER_WAIT = 300;
const FRAME_TIME = 16;
let libraryPromise: Promise<MapLibrary> | undefined;

function loadLibrary() {
  libraryPromise ??= import('maplibre-gl').then(
    (loadedLibrary) => {
      loadedLibrary.prewarm();
      return loadedLibrary;
    },
    (error) => {
      libraryPromise = undefined;
      throw error;
    },
  );
  return libraryPromise;
}

// Returns the map library once it has loaded, and retries after network errors. Running the library for the
// first time blocks the page, so loading starts when the first marker is painted, or after `MAX_MARKER_WAIT`.
function useLibrary(markers: MarkerLayer) {
  const [loadedLibrary, setLoadedLibrary] = useState<MapLibrary | null>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isUnmounted = false;
    const load = () => {
      loadLibrary().then(
        (result) => !isUnmounted && setLoadedLibrary(result),
        () => {
          timer = setTimeout(load, RETRY_DELAY);
        },
      );
    };
    const start = (delay: number) => {
      clearTimeout(timer);
      timer = setTimeout(load, delay);
    };
    const stopWaiting = markers.onFirstMarkerPlaced(() => requestAnimationFrame(() => start(FRAME_TIME)));
    start(libraryPromise ? 0 : MAX_MARKER_WAIT);
    return () => {
      isUnmounted = true;
      stopWaiting();
      clearTimeout(timer);
    };
  }, [markers]);
  return loadedLibrary;
}

export function MapView(props: MapViewProps) {
  const { ref, region, mapType = 'standard', style, onLayout, children } = props;
  const { scrollEnabled = true, zoomEnabled = true, rotateEnabled = true, pitchEnabled = true } = props;
  const { capturable = false, isInScrollView = false, showsUserLocation } = props;
  const { attributionPosition = defaultAttributionPosition } = props;
  const container = useRef<View>(null);
  const [map, setMap] = useState<BrowserMap | null>(null);
  const [shownRegion, setShownRegion] = useState<Region | null>(null);
  const [markers] = useState(createMarkerLayer);
  const library = useLibrary(markers);
  const latest = useRef(props);
  const reportedRegion = useRef<Region | null>(null);
  const pendingActions = useRef<((map: BrowserMap) => void)[]>([]);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useLayoutEffect(() => {
    const element = container.current as unknown as HTMLElement | null;
    if (!element) return;
    let createdMap: BrowserMap | null = null;
    const events: BrowserMapEvents = {
      onPress: (coordinate) => latest.current.onPress?.(coordinate),
      onTouchMove: () => latest.current.onTouchMove?.(),
      onTouchEnd: () => latest.current.onTouchEnd?.(),
      onMove(phase, newRegion, isGesture) {
        const { onRegionChangeStart, onRegionChange, onRegionChangeComplete } = latest.current;
        if (phase === 'end') {
          reportedRegion.current = newRegion;
          setShownRegion(newRegion);
        }
        const listeners = { start: onRegionChangeStart, move: onRegionChange, end: onRegionChangeComplete };
        listeners[phase]?.(newRegion, { isGesture });
      },
    };
    let animationFrame = 0;
    const readOptions = () => {
      const currentProps = latest.current;
      return {
        region: currentProps.region ?? currentProps.initialRegion,
        type: currentProps.mapType ?? 'standard',
        padding: currentProps.mapPadding ?? noPadding,
        minZoomLevel: currentProps.minZoomLevel,
        maxZoomLevel: currentProps.maxZoomLevel,
        capturable,
        title: currentProps.accessibilityLabel ?? 'Map',
      };
    };
    const createMap = (library: MapLibrary) => {
      // Wait while the user is pressing a marker. `createBrowserMap` moves the marker elements into the new
      // map, which would cancel the click.
      if (element.querySelector(':active')) {
        animationFrame = requestAnimationFrame(() => createMap(library));
        return;
      }
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      resizeObserver.disconnect();
      try {
        createdMap = createBrowserMap(library, element, markers, readOptions(), events);
      } catch (error) {
        // Browsers without WebGL can't show a map. The rest of the screen still works.
        console.warn('The map cannot be drawn here.', error);
        return;
      }
      createdMap.onLoad(() => latest.current.onMapReady?.());
      for (const action of pendingActions.current.splice(0)) action(createdMap);
      setMap(createdMap);
    };
    // Creates the map once its element has a size. On a covered screen, the size is 0.
    const resizeObserver = new ResizeObserver(() => {
      const size = { width: element.clientWidth, height: element.clientHeight };
      if (size.width === 0 || size.height === 0) return;
      const options = readOptions();
      const { padding } = options;
      markers.attach(
        element,
        size,
        createFlatProjection(getInitialCamera(options.region, size, options), size, padding),
      );
      if (library) {
        // Creating the map blocks the page. Wait two frames before creating the map, so that the browser can
        // paint the markers first.
        cancelAnimationFrame(animationFrame);
        animationFrame = requestAnimationFrame(() => {
          animationFrame = requestAnimationFrame(() => createMap(library));
        });
      }
    });
    addMapCss();
    resizeObserver.observe(element);
    return () => {
      resizeObserver.disconnect();
      cancelAnimationFrame(animationFrame);
      setMap(null);
      createdMap?.remove();
    };
  }, [library, capturable, markers]);

  useImperativeHandle(ref, () => {
    const runWhenReady = (action: (target: BrowserMap) => void) =>
      map ? action(map) : void pendingActions.current.push(action);
    return {
      animateToRegion: (target, duration) => runWhenReady((map) => map.animateToRegion(target, duration)),
      fitToCoordinates: (points, options) => runWhenReady((map) => map.fitToCoordinates(points, options)),
      setMapBoundaries: (northEast, southWest) =>
        runWhenReady((map) => map.setMapBoundaries(northEast, southWest)),
      getRegion: () => map?.getRegion() ?? null,
    };
  }, [map]);

  useLayoutEffect(() => {
    map?.setGestures({
      scroll: scrollEnabled,
      zoom: zoomEnabled,
      rotate: rotateEnabled,
      pitch: pitchEnabled,
      wheel: !isInScrollView,
    });
  }, [map, scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled, isInScrollView]);

  useEffect(() => map?.setType(mapType), [map, mapType]);

  useMoveMapWhenRegionChanges(region, reportedRegion, map);

  const contextValue = useMemo(() => ({ markers, map }), [markers, map]);
  const isStatic = !scrollEnabled && !zoomEnabled && !rotateEnabled && !pitchEnabled && !props.onPress;
  return (
    <View
      style={[styles.frame, { backgroundColor: palettes[mapType].land }, style]}
      onLayout={onLayout}
      pointerEvents={isStatic ? 'none' : 'auto'}
    >
      <View ref={container} style={StyleSheet.absoluteFill} />
      <MapContext value={contextValue}>
        {map && <PlaceNames region={shownRegion ?? map.getRegion()} type={mapType} />}
        {showsUserLocation && library ? <UserLocation /> : null}
        {children}
      </MapContext>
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
