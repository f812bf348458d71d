import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { addRules, type Canvas, type CanvasEvents, createCanvas, type Library } from './browserCanvas';
import { createMarkerLayer, type MarkerLayer } from './browserMarkers';
import { creditFor, lowerEnd, palettes } from './look';
import { MapContentContext } from './MapContent';
import { firstCamera, flatProjection, isSamePadding, noPadding } from './region';
import { mapSettings } from './settings';
import type { MapViewProps, Region } from './types';
import { UserLocation } from './UserLocation.web';
import { useFollowRegion } from './useFollowRegion';

const RETRY = 5000;
const PATIENCE = 300;
const FRAME = 16;
let library: Promise<Library> | undefined;

function loadLibrary() {
  library ??= import('maplibre-gl').then(
    (loaded) => {
      loaded.prewarm();
      return loaded;
    },
    (error) => {
      library = undefined;
      throw error;
    },
  );
  return library;
}

// The library once it is there; tries again while the connection is away. Its code holds up the
// page when it first runs: markers that come soon are painted before.
function useLibrary(markers: MarkerLayer) {
  const [loaded, setLoaded] = useState<Library | null>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    const load = () => {
      loadLibrary().then(
        (result) => !isGone && setLoaded(result),
        () => {
          timer = setTimeout(load, RETRY);
        },
      );
    };
    const start = (delay: number) => {
      clearTimeout(timer);
      timer = setTimeout(load, delay);
    };
    const stopWaiting = markers.whenFirstStands(() => requestAnimationFrame(() => start(FRAME)));
    start(library ? 0 : PATIENCE);
    return () => {
      isGone = true;
      stopWaiting();
      clearTimeout(timer);
    };
  }, [markers]);
  return loaded;
}

export function MapView(props: MapViewProps) {
  const { ref, region, mapType = 'standard', mapPadding = noPadding, labels, style } = props;
  const { scrollEnabled = true, zoomEnabled = true, rotateEnabled = true, pitchEnabled = true } = props;
  const { minZoomLevel, maxZoomLevel, capturable = false, isInPage = false } = props;
  const { showsUserLocation, attributionPosition = lowerEnd, onLayout, children } = props;
  const box = useRef<View>(null);
  const [canvas, setCanvas] = useState<Canvas | null>(null);
  const [markers] = useState(createMarkerLayer);
  const loaded = useLibrary(markers);
  const latest = useRef(props);
  const drawn = useRef<
    Pick<MapViewProps, 'mapType' | 'labels' | 'mapPadding' | 'minZoomLevel' | 'maxZoomLevel'>
  >({});
  const reported = useRef<Region | null>(null);
  const waiting = useRef<((canvas: Canvas) => void)[]>([]);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    if (!element) return;
    let created: Canvas | null = null;
    const events: CanvasEvents = {
      onPress: (coordinate) => latest.current.onPress?.(coordinate),
      onLongPress: (coordinate) => latest.current.onLongPress?.(coordinate),
      onTouchMove: () => latest.current.onTouchMove?.(),
      onTouchEnd: () => latest.current.onTouchEnd?.(),
      onMove(phase, moved, isGesture) {
        const { onRegionChangeStart, onRegionChange, onRegionChangeComplete } = latest.current;
        if (phase === 'end') reported.current = moved;
        const listeners = { start: onRegionChangeStart, move: onRegionChange, end: onRegionChangeComplete };
        listeners[phase]?.(moved, { isGesture });
      },
    };
    let frame = 0;
    const readOptions = () => {
      const now = latest.current;
      return {
        region: now.region ?? now.initialRegion,
        type: now.mapType ?? 'standard',
        padding: now.mapPadding ?? noPadding,
        labels: now.labels,
        minZoomLevel: now.minZoomLevel,
        maxZoomLevel: now.maxZoomLevel,
        capturable,
        title: now.accessibilityLabel ?? 'Map',
      };
    };
    const create = (library: Library) => {
      // The markers move into the map. One that moves while it is pressed gets no click.
      if (element.querySelector(':active')) {
        frame = requestAnimationFrame(() => create(library));
        return;
      }
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      sizes.disconnect();
      const options = readOptions();
      drawn.current = { ...options, mapType: options.type, mapPadding: options.padding };
      try {
        created = createCanvas(library, element, markers, options, events);
      } catch (error) {
        // Without WebGL there is no map; the rest of the screen goes on.
        console.warn('The map cannot be drawn here.', error);
        return;
      }
      created.whenDrawn(() => latest.current.onMapReady?.());
      for (const action of waiting.current.splice(0)) action(created);
      setCanvas(created);
    };
    // A map made in a covered screen would have no size: it waits until the screen is seen.
    const sizes = new ResizeObserver(() => {
      const size = { width: element.clientWidth, height: element.clientHeight };
      if (size.width === 0 || size.height === 0) return;
      const options = readOptions();
      const { padding } = options;
      markers.attach(
        element,
        size,
        flatProjection(firstCamera(options.region, size, options), size, padding),
      );
      if (loaded) {
        // Making the map holds up the page for a while: the screen and its markers are painted before.
        cancelAnimationFrame(frame);
        frame = requestAnimationFrame(() => {
          frame = requestAnimationFrame(() => create(loaded));
        });
      }
    });
    addRules();
    sizes.observe(element);
    return () => {
      sizes.disconnect();
      cancelAnimationFrame(frame);
      setCanvas(null);
      created?.remove();
    };
  }, [loaded, capturable, markers]);

  useImperativeHandle(ref, () => {
    const run = (action: (target: Canvas) => void) =>
      canvas ? action(canvas) : void waiting.current.push(action);
    return {
      animateToRegion: (target, duration) => run((map) => map.animateToRegion(target, duration)),
      fitToCoordinates: (points, options) => run((map) => map.fitToCoordinates(points, options)),
      setMapBoundaries: (northEast, southWest) => run((map) => map.setMapBoundaries(northEast, southWest)),
      getRegion: () => canvas?.getRegion() ?? null,
    };
  }, [canvas]);

  useLayoutEffect(() => {
    canvas?.setGestures({
      scroll: scrollEnabled,
      zoom: zoomEnabled,
      rotate: rotateEnabled,
      pitch: pitchEnabled,
      wheel: !isInPage,
    });
  }, [canvas, scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled, isInPage]);

  useEffect(() => {
    if (!canvas) return;
    const before = drawn.current;
    drawn.current = { mapType, labels, mapPadding, minZoomLevel, maxZoomLevel };
    if (before.mapType !== mapType || before.labels !== labels) canvas.setLook(mapType, labels);
    if (!isSamePadding(before.mapPadding ?? noPadding, mapPadding)) canvas.setPadding(mapPadding);
    if (before.minZoomLevel !== minZoomLevel || before.maxZoomLevel !== maxZoomLevel) {
      canvas.setLimits(minZoomLevel, maxZoomLevel);
    }
  }, [canvas, mapType, labels, mapPadding, minZoomLevel, maxZoomLevel]);

  useFollowRegion(region, reported, canvas);

  const content = useMemo(() => ({ markers, canvas }), [markers, canvas]);
  const isStill = !scrollEnabled && !zoomEnabled && !rotateEnabled && !pitchEnabled && !props.onPress;
  return (
    <View
      style={[styles.frame, { backgroundColor: palettes[mapType].land }, style]}
      onLayout={onLayout}
      pointerEvents={isStill ? 'none' : 'auto'}
    >
      <View ref={box} style={StyleSheet.absoluteFill} />
      <MapContentContext value={content}>
        {showsUserLocation && loaded ? <UserLocation /> : null}
        {children}
      </MapContentContext>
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
