import type * as maplibregl from 'maplibre-gl';
import { shapeArabic } from './arabic';
import { GROUND, groundStyle, type Name, namesOf, palettes, SHAPES_FILE, tilesFor } from './look';
import { boundsOf, cameraFor, freeSize, LEVEL_OFFSET, noPadding, regionOf, toPosition } from './region';
import { mapSettings } from './settings';
import type { EdgePadding, LatLng, MapLabel, MapType, MapViewHandle, MarkerProps, Region } from './types';

export type Library = typeof maplibregl;

export interface Shape {
  kind: 'fill' | 'line';
  ring: [number, number][];
  fill?: string;
  stroke?: string;
  width?: number;
}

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
  minZoom?: number;
  maxZoom?: number;
  capturable: boolean;
  title: string;
}

export interface Gestures {
  scroll: boolean;
  zoom: boolean;
  rotate: boolean;
  pitch: boolean;
}

// Marks every move that the client makes; whatever comes without it was the user.
const own = { own: true };
const LONG_PRESS = 500;
const OUT_OF_SIGHT = 150;

// The library's own style sheet is many times larger; these are the rules that a map without its controls needs.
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
.map-marker{position:absolute;left:0;top:0;width:max-content;will-change:transform}
`;

function addRules() {
  if (!document.getElementById('map-rules')) {
    const sheet = document.createElement('style');
    sheet.id = 'map-rules';
    sheet.textContent = rules;
    document.head.append(sheet);
  }
}

/** A square of the fine net that gives the empty ground a scale when one looks closely. */
function drawGround(type: MapType) {
  const side = 192;
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const context = canvas.getContext('2d');
  if (!context) {
    return null;
  }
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

function toFeatures(names: Name[]): GeoJSON.FeatureCollection {
  return {
    type: 'FeatureCollection',
    features: names.map(({ longitude, latitude, title, ...properties }) => ({
      type: 'Feature',
      properties: { ...properties, title: shapeArabic(title) },
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
    })),
  };
}

interface Placed {
  position: [number, number];
  anchor: MarkerProps['anchor'];
  width: number;
  height: number;
  hidden: boolean;
}

/** One library map and what stands on it. */
export function createCanvas(
  library: Library,
  box: HTMLElement,
  options: CanvasOptions,
  events: CanvasEvents,
) {
  addRules();
  const container = document.createElement('div');
  box.append(container);
  let size = { width: box.clientWidth, height: box.clientHeight };
  let { padding, type, labels } = options;
  const first = cameraFor(options.region, freeSize(size, padding));
  const limits = {
    min: (options.minZoom ?? 1) - LEVEL_OFFSET,
    max: (options.maxZoom ?? 21) - LEVEL_OFFSET,
  };

  const shapes = new Map<object, Shape>();
  const shapesData = (): GeoJSON.FeatureCollection => ({
    type: 'FeatureCollection',
    features: [...shapes.values()].map(({ kind, ring, ...properties }) => ({
      type: 'Feature',
      properties,
      geometry:
        kind === 'fill'
          ? { type: 'Polygon', coordinates: [ring] }
          : { type: 'LineString', coordinates: ring },
    })),
  });

  const makeStyle = () => {
    const style = groundStyle(type, mapSettings, SHAPES_FILE);
    const colors = palettes[type];
    if (!tilesFor(type, mapSettings)) {
      style.sources.names = { type: 'geojson', data: toFeatures(namesOf(mapSettings.language, labels)) };
      style.layers.push({
        id: 'names',
        type: 'symbol',
        source: 'names',
        filter: ['all', ['<=', ['get', 'from'], ['zoom']], ['>', ['get', 'to'], ['zoom']]],
        layout: {
          'text-field': ['get', 'title'],
          'text-font': [mapSettings.fontFamily ?? 'sans-serif'],
          'text-size': ['get', 'size'],
          // The letters are already in their final order: a second line would hold the first words.
          'text-max-width': 100,
          'text-padding': 6,
          'symbol-sort-key': ['get', 'rank'],
        },
        paint: { 'text-color': colors.text, 'text-halo-color': colors.halo, 'text-halo-width': 1.5 },
      });
    }
    style.sources.drawn = { type: 'geojson', data: shapesData(), tolerance: 0 };
    style.layers.push(
      {
        id: 'drawn-fill',
        type: 'fill',
        source: 'drawn',
        filter: ['has', 'fill'],
        paint: { 'fill-color': ['to-color', ['get', 'fill'], 'transparent'] },
      },
      {
        id: 'drawn-line',
        type: 'line',
        source: 'drawn',
        filter: ['has', 'stroke'],
        layout: { 'line-join': 'round', 'line-cap': 'round' },
        paint: {
          'line-color': ['to-color', ['get', 'stroke'], 'transparent'],
          'line-width': ['coalesce', ['get', 'width'], 1],
        },
      },
    );
    return style;
  };

  const map = new library.Map({
    container,
    style: makeStyle(),
    center: toPosition(first.center),
    zoom: Math.min(Math.max(first.zoom, limits.min), limits.max),
    minZoom: Math.max(limits.min, 0),
    maxZoom: limits.max,
    attributionControl: false,
    renderWorldCopies: false,
    trackResize: false,
    fadeDuration: 150,
    validateStyle: false,
    locale: { 'Map.Title': options.title },
    canvasContextAttributes: { preserveDrawingBuffer: options.capturable },
  });
  map.setPadding(padding);
  map.jumpTo({ center: toPosition(first.center) }, own);
  map.on('style.load', () => {
    for (const look of ['standard', 'satellite'] as const) {
      const id = `${GROUND}-${look}`;
      const image = map.hasImage(id) ? null : drawGround(look);
      if (image) {
        map.addImage(id, image, { pixelRatio: 2 });
      }
    }
  });

  const getRegion = () => {
    const center = map.getCenter();
    return regionOf(
      { center: { latitude: center.lat, longitude: center.lng }, zoom: map.getZoom() },
      freeSize(size, padding),
    );
  };

  const markers = new Map<Element, Placed>();
  const place = (element: HTMLElement, marker: Placed, atRest: boolean) => {
    const point = map.project(marker.position);
    const x = point.x - marker.width / 2;
    const y = point.y - (marker.anchor === 'center' ? marker.height / 2 : marker.height);
    const hidden =
      marker.width === 0 ||
      x + marker.width < -OUT_OF_SIGHT ||
      y + marker.height < -OUT_OF_SIGHT ||
      x > size.width + OUT_OF_SIGHT ||
      y > size.height + OUT_OF_SIGHT;
    if (hidden !== marker.hidden) {
      marker.hidden = hidden;
      element.style.visibility = hidden ? 'hidden' : '';
    }
    if (!hidden) {
      // Whole pixels keep the text sharp, but would make the marker tremble while the map moves.
      element.style.transform = atRest
        ? `translate(${Math.round(x)}px,${Math.round(y)}px)`
        : `translate(${x}px,${y}px)`;
    }
  };
  const placeAll = (atRest: boolean) => {
    for (const [element, marker] of markers) {
      place(element as HTMLElement, marker, atRest);
    }
  };
  const markerSizes = new ResizeObserver((entries) => {
    for (const { target, borderBoxSize } of entries) {
      const marker = markers.get(target);
      const box = borderBoxSize[0];
      // A covered screen measures 0: the marker keeps the size that it had.
      if (marker && box && box.inlineSize > 0) {
        marker.width = box.inlineSize;
        marker.height = box.blockSize;
        place(target as HTMLElement, marker, !map.isMoving());
      }
    }
  });

  const report = (phase: 'start' | 'move' | 'end') => (event: object) =>
    events.onMove(phase, getRegion(), !('own' in event));
  const reportStart = report('start');
  const reportMove = report('move');
  const reportEnd = report('end');
  map.on('movestart', reportStart);
  map.on('move', (event) => {
    placeAll(false);
    reportMove(event);
  });
  map.on('moveend', (event) => {
    placeAll(true);
    reportEnd(event);
  });

  const isOnMarker = (target: EventTarget | null) =>
    target instanceof Element && !!target.closest('.map-marker');
  const coordinateAt = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng });
  let wasLongPress = false;
  map.on('click', (event) => {
    if (!wasLongPress && !isOnMarker(event.originalEvent.target)) {
      events.onPress(coordinateAt(event.lngLat));
    }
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
    if (isDown && Math.hypot(event.clientX - downAt.x, event.clientY - downAt.y) > 3) {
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

  const boxSize = new ResizeObserver(() => {
    const { clientWidth: width, clientHeight: height } = box;
    // Covered by another screen the box measures 0; the map then stays as it is and reports nothing.
    if (width > 0 && height > 0 && (width !== size.width || height !== size.height)) {
      size = { width, height };
      map.resize(own);
    }
  });
  boxSize.observe(box);

  let isDrawing = false;
  const drawShapes = () => {
    if (isDrawing) {
      return;
    }
    isDrawing = true;
    queueMicrotask(() => {
      isDrawing = false;
      map.getSource<maplibregl.GeoJSONSource>('drawn')?.setData(shapesData());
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
    setGestures({ scroll, zoom, rotate, pitch }: Gestures) {
      const turn = (handler: { enable(): void; disable(): void }, on: boolean) =>
        on ? handler.enable() : handler.disable();
      turn(map.dragPan, scroll);
      turn(map.scrollZoom, zoom);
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
    },
    setLimits(min = 1, max = 21) {
      map.setMinZoom(Math.max(min - LEVEL_OFFSET, 0));
      map.setMaxZoom(max - LEVEL_OFFSET);
    },
    setPadding(next: EdgePadding) {
      padding = next;
      map.easeTo({ padding: next, duration: 0 }, own);
    },
    setLook(nextType: MapType, nextLabels?: MapLabel[]) {
      type = nextType;
      labels = nextLabels;
      map.setStyle(makeStyle(), { diff: true, validate: false });
    },
    addMarker(element: HTMLElement) {
      const marker: Placed = { position: [0, 0], anchor: 'bottom', width: 0, height: 0, hidden: true };
      element.style.visibility = 'hidden';
      markers.set(element, marker);
      map.getCanvasContainer().append(element);
      markerSizes.observe(element);
      return {
        move(coordinate: LatLng, anchor: MarkerProps['anchor']) {
          marker.position = toPosition(coordinate);
          marker.anchor = anchor;
          place(element, marker, !map.isMoving());
        },
        remove() {
          markers.delete(element);
          markerSizes.unobserve(element);
          element.remove();
        },
      };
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
      clearTimeout(longPress);
      boxSize.disconnect();
      markerSizes.disconnect();
      window.removeEventListener('pointermove', onPointerMove);
      window.removeEventListener('pointerup', onPointerUp);
      window.removeEventListener('pointercancel', onPointerUp);
      map.remove();
      container.remove();
    },
  };
}

export type Canvas = ReturnType<typeof createCanvas>;
