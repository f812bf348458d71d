import type * as maplibregl from 'maplibre-gl';
import type { MarkerLayer } from './browserMarkers';
import { buildBrowserMapStyle, toPolygonFeatures } from './browserStyle';
import { GROUND, palettes } from './mapStyle';
import {
  getBounds,
  getCameraForRegion,
  getInitialCamera,
  getUncoveredSize,
  getVisibleRegion,
  LEVEL_OFFSET,
  noPadding,
  toLngLat,
} from './region';
import { renderWaitersByMap } from './renderWaitersByMap';
import type { EdgePadding, LatLng, MapType, MapViewHandle, PolygonProps, Region } from './types';

export type MapLibrary = typeof maplibregl;

export interface BrowserMapEvents {
  onPress(coordinate: LatLng): void;
  onMove(phase: 'start' | 'move' | 'end', region: Region, isGesture: boolean): void;
  onTouchMove(): void;
  onTouchEnd(): void;
}

interface BrowserMapOptions {
  region: Region;
  type: MapType;
  padding: EdgePadding;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  capturable: boolean;
  title: string;
}

interface Gestures {
  scroll: boolean;
  zoom: boolean;
  rotate: boolean;
  pitch: boolean;
  wheel: boolean;
}

// Marks map events that the app causes. Events without this mark are caused by the user.
const moveByApp = { own: true };
// In pixels. Smaller movements during a press don't drag the map.
const MOVE_TOLERANCE = 8;

// The CSS for a map without controls. The map library's own style sheet is many times larger.
const mapCss = `
.maplibregl-map{position:absolute;inset:0;overflow:hidden;overflow:clip;-webkit-tap-highlight-color:transparent}
.maplibregl-canvas{position:absolute;left:0;top:0;outline-offset:-3px}
.maplibregl-control-container{display:none}
.maplibregl-interactive{cursor:grab;user-select:none}
.maplibregl-interactive:active{cursor:grabbing}
.maplibregl-touch-zoom-rotate,.maplibregl-touch-zoom-rotate .maplibregl-canvas{touch-action:pan-x pan-y}
.maplibregl-touch-drag-pan,.maplibregl-touch-drag-pan .maplibregl-canvas{touch-action:pinch-zoom}
.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan,
.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan .maplibregl-canvas{touch-action:none}
.map-markers{position:absolute;inset:0;pointer-events:none}
.map-markers>*{position:absolute;left:0;top:0;width:max-content;will-change:transform}
.map-marker:has(:focus-visible){z-index:99!important}
`;

export function addMapCss() {
  if (!document.getElementById('map-rules')) {
    const sheet = document.createElement('style');
    sheet.id = 'map-rules';
    sheet.textContent = mapCss;
    document.head.append(sheet);
  }
}

// Draws one tile of the grid that is shown on empty land at high zoom levels.
function drawGroundPattern(type: MapType) {
  const side = 192;
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const context = canvas.getContext('2d');
  if (!context) return null;
  context.strokeStyle = palettes[type].grid;
  const drawCross = (position: number, width: number) => {
    context.lineWidth = width;
    context.beginPath();
    context.moveTo(position, 0);
    context.lineTo(position, side);
    context.moveTo(0, position);
    context.lineTo(side, position);
    context.stroke();
  };
  drawCross(side / 2, 4);
  drawCross(0, 2);
  drawCross(side, 2);
  return context.getImageData(0, 0, side, side);
}

const isOnMarker = (target: EventTarget | null) =>
  target instanceof Element && target.closest('.map-marker') !== null;

// Reports taps on the map, but not on its markers. Drags are reported everywhere.
function watchTouches(map: maplibregl.Map, container: HTMLElement, events: BrowserMapEvents) {
  map.on('click', ({ originalEvent, lngLat }) => {
    if (!isOnMarker(originalEvent.target)) events.onPress({ latitude: lngLat.lat, longitude: lngLat.lng });
  });

  let downAt: PointerEvent | undefined;
  const onPointerDown = (event: PointerEvent) => {
    downAt = event;
  };
  const onPointerMove = ({ clientX, clientY }: PointerEvent) => {
    if (downAt && Math.hypot(clientX - downAt.clientX, clientY - downAt.clientY) > MOVE_TOLERANCE) {
      events.onTouchMove();
    }
  };
  const onPointerUp = () => {
    if (downAt) events.onTouchEnd();
    downAt = undefined;
  };
  container.addEventListener('pointerdown', onPointerDown);
  window.addEventListener('pointermove', onPointerMove);
  window.addEventListener('pointerup', onPointerUp);
  window.addEventListener('pointercancel', onPointerUp);
  return () => {
    window.removeEventListener('pointermove', onPointerMove);
    window.removeEventListener('pointerup', onPointerUp);
    window.removeEventListener('pointercancel', onPointerUp);
  };
}

function setGestures(map: maplibregl.Map, { scroll, zoom, rotate, pitch, wheel }: Gestures) {
  const setEnabled = (handler: { enable(): void; disable(): void }, enabled: boolean) =>
    enabled ? handler.enable() : handler.disable();
  setEnabled(map.dragPan, scroll);
  setEnabled(map.scrollZoom, zoom && wheel);
  setEnabled(map.doubleClickZoom, zoom);
  setEnabled(map.touchZoomRotate, zoom);
  setEnabled(map.dragRotate, rotate);
  setEnabled(map.touchPitch, pitch);
  setEnabled(map.keyboard, scroll && zoom);
  map.boxZoom.disable();
  if (!rotate) {
    map.touchZoomRotate.disableRotation();
    map.keyboard.disableRotation();
  }
  map.getCanvas().tabIndex = scroll || zoom ? 0 : -1;
}

/** Creates a map in the element `parent`, and connects the map to its markers, polygons, and events. */
export function createBrowserMap(
  library: MapLibrary,
  parent: HTMLElement,
  markers: MarkerLayer,
  options: BrowserMapOptions,
  events: BrowserMapEvents,
) {
  const container = document.createElement('div');
  parent.append(container);
  let size = { width: parent.clientWidth, height: parent.clientHeight };
  const { padding, minZoomLevel = 1, maxZoomLevel = 21 } = options;
  let { type } = options;
  const initialCamera = getInitialCamera(options.region, size, options);
  const polygons = new Map<object, PolygonProps>();

  const map = new library.Map({
    container,
    style: buildBrowserMapStyle(type, polygons.values()),
    center: toLngLat(initialCamera.center),
    zoom: initialCamera.zoom,
    minZoom: minZoomLevel - LEVEL_OFFSET,
    maxZoom: maxZoomLevel - LEVEL_OFFSET,
    attributionControl: false,
    renderWorldCopies: false,
    trackResize: false,
    clickTolerance: MOVE_TOLERANCE,
    fadeDuration: 150,
    validateStyle: false,
    locale: { 'Map.Title': options.title },
    canvasContextAttributes: { preserveDrawingBuffer: options.capturable },
  });
  if (options.capturable) {
    renderWaitersByMap.set(container, () => {
      map.triggerRepaint();
      return map.once('idle');
    });
  }
  map.setPadding(padding);
  map.jumpTo({ center: toLngLat(initialCamera.center) }, moveByApp);
  map.on('style.load', () => {
    for (const mapType of ['standard', 'satellite'] as const) {
      const id = `${GROUND}-${mapType}`;
      const image = map.hasImage(id) ? null : drawGroundPattern(mapType);
      if (image) map.addImage(id, image, { pixelRatio: 2 });
    }
    // Show polygons that were added before the map had loaded.
    if (polygons.size) updatePolygons();
  });

  const getRegion = () => {
    const center = map.getCenter();
    return getVisibleRegion(
      { center: { latitude: center.lat, longitude: center.lng }, zoom: map.getZoom() },
      getUncoveredSize(size, padding),
    );
  };

  const placeMarkers = () =>
    markers.attach(map.getCanvasContainer(), size, (position) => map.project(position));
  placeMarkers();

  const report = (phase: 'start' | 'move' | 'end') => (event: object) =>
    events.onMove(phase, getRegion(), !('own' in event));
  const reportStart = report('start');
  const reportMove = report('move');
  const reportEnd = report('end');
  map.on('movestart', reportStart);
  map.on('move', (event) => {
    markers.setMoving(true);
    reportMove(event);
  });
  map.on('moveend', (event) => {
    markers.setMoving(false);
    reportEnd(event);
  });

  const stopWatching = watchTouches(map, container, events);

  const resizeObserver = new ResizeObserver(() => {
    const { clientWidth: width, clientHeight: height } = parent;
    // Ignore the size 0, which the map has while another screen covers it.
    if (width > 0 && height > 0 && (width !== size.width || height !== size.height)) {
      size = { width, height };
      map.resize(moveByApp);
      placeMarkers();
    }
  });
  resizeObserver.observe(parent);

  let isUpdateQueued = false;
  let isRemoved = false;
  const updatePolygons = () => {
    if (isUpdateQueued) return;
    isUpdateQueued = true;
    queueMicrotask(() => {
      isUpdateQueued = false;
      if (isRemoved) return;
      map.getSource<maplibregl.GeoJSONSource>('drawn')?.setData(toPolygonFeatures(polygons.values()));
    });
  };

  const handle = {
    animateToRegion(region, duration = 500) {
      const { center, zoom } = getCameraForRegion(region, getUncoveredSize(size, padding));
      map.easeTo({ center: toLngLat(center), zoom, duration }, moveByApp);
    },
    fitToCoordinates(points, { edgePadding = noPadding, animated = true } = {}) {
      const bounds = getBounds(points);
      if (bounds) {
        map.fitBounds(
          bounds,
          { padding: edgePadding, duration: animated ? 500 : 0, linear: true },
          moveByApp,
        );
      }
    },
    setMapBoundaries(northEast, southWest) {
      const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
      map.setTransformConstrain((center, zoom) => ({
        center: new library.LngLat(
          clamp(center.lng, southWest.longitude, northEast.longitude),
          clamp(center.lat, southWest.latitude, northEast.latitude),
        ),
        zoom: clamp(zoom, map.getMinZoom(), map.getMaxZoom()),
      }));
    },
    getRegion,
  } satisfies MapViewHandle;

  return {
    ...handle,
    setGestures: (gestures: Gestures) => setGestures(map, gestures),
    setType(nextType: MapType) {
      if (nextType === type) return;
      type = nextType;
      map.setStyle(buildBrowserMapStyle(type, polygons.values()), { diff: true, validate: false });
    },
    setPolygon(key: object, polygon: PolygonProps) {
      polygons.set(key, polygon);
      updatePolygons();
    },
    removePolygon(key: object) {
      polygons.delete(key);
      updatePolygons();
    },
    onLoad(listener: () => void) {
      map.once('load', listener);
    },
    remove() {
      isRemoved = true;
      renderWaitersByMap.delete(container);
      stopWatching();
      resizeObserver.disconnect();
      map.remove();
      container.remove();
    },
  };
}

export type BrowserMap = ReturnType<typeof createBrowserMap>;
