import type * as maplibregl from 'maplibre-gl';
import type { MarkerLayer } from './browserMarkers';
import { canvasStyle, type Shape, shapesData } from './browserStyle';
import { drawnInFull } from './drawnInFull';
import { GROUND, palettes } from './look';
import {
  boundsOf,
  cameraFor,
  firstCamera,
  freeSize,
  LEVEL_OFFSET,
  noPadding,
  regionOf,
  toPosition,
} from './region';
import type { EdgePadding, LatLng, MapLabel, MapType, MapViewHandle, Region } from './types';

export type Library = typeof maplibregl;

export interface CanvasEvents {
  onPress(coordinate: LatLng): void;
  onLongPress(coordinate: LatLng): void;
  onMove(phase: 'start' | 'move' | 'end', region: Region, isGesture: boolean): void;
  onTouchMove(): void;
  onTouchEnd(): void;
}

export interface CanvasOptions {
  region: Region;
  type: MapType;
  padding: EdgePadding;
  labels?: MapLabel[];
  minZoomLevel?: number;
  maxZoomLevel?: number;
  capturable: boolean;
  title: string;
}

export interface Gestures {
  scroll: boolean;
  zoom: boolean;
  rotate: boolean;
  pitch: boolean;
  wheel: boolean;
}

// Marks every move that the client makes; whatever comes without it was the user.
const own = { own: true };
const LONG_PRESS = 500;
// In pixels: a hand that trembles while it presses moves no map.
const TREMBLE = 8;

// The library's own style sheet is many times larger; these are the rules that a map without its
// controls needs.
const rules = `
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
.map-marker{position:absolute;left:0;top:0;width:max-content;will-change:transform}
.map-marker:has(:focus-visible){z-index:99!important}
`;

export function addRules() {
  if (!document.getElementById('map-rules')) {
    const sheet = document.createElement('style');
    sheet.id = 'map-rules';
    sheet.textContent = rules;
    document.head.append(sheet);
  }
}

// A square of the fine net that gives the empty ground a scale when one looks closely.
function drawGround(type: MapType) {
  const side = 192;
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const context = canvas.getContext('2d');
  if (!context) return null;
  context.strokeStyle = palettes[type].grid;
  const line = (at: number, width: number) => {
    context.lineWidth = width;
    context.beginPath();
    context.moveTo(at, 0);
    context.lineTo(at, side);
    context.moveTo(0, at);
    context.lineTo(side, at);
    context.stroke();
  };
  line(side / 2, 4);
  line(0, 2);
  line(side, 2);
  return context.getImageData(0, 0, side, side);
}

const isOnMarker = (target: EventTarget | null) =>
  target instanceof Element && target.closest('.map-marker') !== null;
const coordinateAt = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng });

// Taps, long presses and drags on the map itself, not on its markers.
function watchTouches(map: maplibregl.Map, container: HTMLElement, events: CanvasEvents) {
  let wasLongPress = false;
  map.on('click', (event) => {
    if (!wasLongPress && !isOnMarker(event.originalEvent.target)) events.onPress(coordinateAt(event.lngLat));
  });

  let longPress: ReturnType<typeof setTimeout> | undefined;
  let isDown = false;
  let downAt = { x: 0, y: 0 };
  const onPointerDown = (event: PointerEvent) => {
    isDown = true;
    wasLongPress = false;
    downAt = { x: event.clientX, y: event.clientY };
    clearTimeout(longPress);
    if (event.isPrimary && !isOnMarker(event.target)) {
      const frame = container.getBoundingClientRect();
      const coordinate = coordinateAt(map.unproject([event.clientX - frame.left, event.clientY - frame.top]));
      longPress = setTimeout(() => {
        wasLongPress = true;
        events.onLongPress(coordinate);
      }, LONG_PRESS);
    }
  };
  const onPointerMove = (event: PointerEvent) => {
    if (isDown && Math.hypot(event.clientX - downAt.x, event.clientY - downAt.y) > TREMBLE) {
      clearTimeout(longPress);
      events.onTouchMove();
    }
  };
  const onPointerUp = () => {
    if (isDown) {
      isDown = false;
      clearTimeout(longPress);
      events.onTouchEnd();
    }
  };
  container.addEventListener('pointerdown', onPointerDown);
  window.addEventListener('pointermove', onPointerMove);
  window.addEventListener('pointerup', onPointerUp);
  window.addEventListener('pointercancel', onPointerUp);
  return () => {
    clearTimeout(longPress);
    window.removeEventListener('pointermove', onPointerMove);
    window.removeEventListener('pointerup', onPointerUp);
    window.removeEventListener('pointercancel', onPointerUp);
  };
}

function setGestures(map: maplibregl.Map, { scroll, zoom, rotate, pitch, wheel }: Gestures) {
  const turn = (handler: { enable(): void; disable(): void }, on: boolean) =>
    on ? handler.enable() : handler.disable();
  turn(map.dragPan, scroll);
  turn(map.scrollZoom, zoom && wheel);
  turn(map.doubleClickZoom, zoom);
  turn(map.touchZoomRotate, zoom);
  turn(map.dragRotate, rotate);
  turn(map.touchPitch, pitch);
  turn(map.keyboard, scroll && zoom);
  map.boxZoom.disable();
  if (!rotate) {
    map.touchZoomRotate.disableRotation();
    map.keyboard.disableRotation();
  }
  map.getCanvas().tabIndex = scroll || zoom ? 0 : -1;
}

/** One library map and what stands on it. */
export function createCanvas(
  library: Library,
  box: HTMLElement,
  markers: MarkerLayer,
  options: CanvasOptions,
  events: CanvasEvents,
) {
  const container = document.createElement('div');
  box.append(container);
  let size = { width: box.clientWidth, height: box.clientHeight };
  let { padding, type, labels } = options;
  const first = firstCamera(options.region, size, options);
  const { minZoomLevel = 1, maxZoomLevel = 21 } = options;

  const shapes = new Map<object, Shape>();

  const map = new library.Map({
    container,
    style: canvasStyle(type, labels, shapes.values()),
    center: toPosition(first.center),
    zoom: first.zoom,
    minZoom: minZoomLevel - LEVEL_OFFSET,
    maxZoom: maxZoomLevel - LEVEL_OFFSET,
    attributionControl: false,
    renderWorldCopies: false,
    trackResize: false,
    clickTolerance: TREMBLE,
    fadeDuration: 150,
    validateStyle: false,
    locale: { 'Map.Title': options.title },
    canvasContextAttributes: { preserveDrawingBuffer: options.capturable },
  });
  if (options.capturable) {
    drawnInFull.set(container, () => {
      map.triggerRepaint();
      return map.once('idle');
    });
  }
  map.setPadding(padding);
  map.jumpTo({ center: toPosition(first.center) }, own);
  map.on('style.load', () => {
    for (const look of ['standard', 'satellite'] as const) {
      const id = `${GROUND}-${look}`;
      const image = map.hasImage(id) ? null : drawGround(look);
      if (image) map.addImage(id, image, { pixelRatio: 2 });
    }
    // Shapes that were given before the map had loaded.
    if (shapes.size) drawShapes();
  });

  const getRegion = () => {
    const center = map.getCenter();
    return regionOf(
      { center: { latitude: center.lat, longitude: center.lng }, zoom: map.getZoom() },
      freeSize(size, padding),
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
    markers.follow(true);
    reportMove(event);
  });
  map.on('moveend', (event) => {
    markers.follow(false);
    reportEnd(event);
  });

  const stopWatching = watchTouches(map, container, events);

  const boxSize = new ResizeObserver(() => {
    const { clientWidth: width, clientHeight: height } = box;
    // Covered by another screen the box measures 0; the map then stays as it is and reports nothing.
    if (width > 0 && height > 0 && (width !== size.width || height !== size.height)) {
      size = { width, height };
      map.resize(own);
      placeMarkers();
    }
  });
  boxSize.observe(box);

  let isDrawing = false;
  let isGone = false;
  const drawShapes = () => {
    if (isDrawing) return;
    isDrawing = true;
    queueMicrotask(() => {
      isDrawing = false;
      if (isGone) return;
      map.getSource<maplibregl.GeoJSONSource>('drawn')?.setData(shapesData(shapes.values()));
    });
  };

  const handle: MapViewHandle = {
    animateToRegion(region, duration = 500) {
      const { center, zoom } = cameraFor(region, freeSize(size, padding));
      map.easeTo({ center: toPosition(center), zoom, duration }, own);
    },
    fitToCoordinates(points, { edgePadding = noPadding, animated = true } = {}) {
      const bounds = boundsOf(points);
      if (bounds) {
        map.fitBounds(bounds, { padding: edgePadding, duration: animated ? 500 : 0, linear: true }, own);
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
  };

  return {
    ...handle,
    setGestures: (gestures: Gestures) => setGestures(map, gestures),
    setLimits(min = 1, max = 21) {
      map.setMinZoom(min - LEVEL_OFFSET);
      map.setMaxZoom(max - LEVEL_OFFSET);
    },
    setPadding(next: EdgePadding) {
      padding = next;
      map.easeTo({ padding: next, duration: 0 }, own);
    },
    setLook(nextType: MapType, nextLabels?: MapLabel[]) {
      type = nextType;
      labels = nextLabels;
      map.setStyle(canvasStyle(type, labels, shapes.values()), { diff: true, validate: false });
    },
    setShape(key: object, shape: Shape) {
      shapes.set(key, shape);
      drawShapes();
    },
    removeShape(key: object) {
      shapes.delete(key);
      drawShapes();
    },
    whenDrawn(listener: () => void) {
      map.once('load', listener);
    },
    remove() {
      isGone = true;
      drawnInFull.delete(container);
      stopWatching();
      boxSize.disconnect();
      map.remove();
      container.remove();
    },
  };
}

export type Canvas = ReturnType<typeof createCanvas>;
