import type { Position, Project, Size } from './region';
import { createRovingTabIndex, type ScreenPoint } from './rovingTabIndex';
import type { MarkerProps } from './types';

interface MarkerEntry extends ScreenPoint {
  position: Position;
  anchor: MarkerProps['anchor'];
  width: number;
  height: number;
  isHidden: boolean;
}

const OFFSCREEN_MARGIN = 150;

/** Creates the layer that positions markers over the map, even while the map library is still loading. */
export function createMarkerLayer() {
  const host = document.createElement('div');
  host.className = 'map-markers';
  host.addEventListener('dblclick', (event) => event.stopPropagation());
  const markers = new Map<Element, MarkerEntry>();
  let project: Project | null = null;
  let size: Size = { width: 0, height: 0 };
  let isMoving = false;
  let onFirstPlaced: (() => void) | undefined;

  const rovingTabIndex = createRovingTabIndex(host, () =>
    [...markers].filter(([, { isHidden }]) => !isHidden),
  );

  const placeMarker = (element: HTMLElement, marker: MarkerEntry) => {
    if (!project || marker.width === 0) return;
    const point = project(marker.position);
    marker.x = point.x;
    marker.y = point.y;
    const x = point.x - marker.width / 2;
    const y = point.y - (marker.anchor === 'center' ? marker.height / 2 : marker.height);
    const isHidden =
      x + marker.width < -OFFSCREEN_MARGIN ||
      y + marker.height < -OFFSCREEN_MARGIN ||
      x > size.width + OFFSCREEN_MARGIN ||
      y > size.height + OFFSCREEN_MARGIN;
    if (isHidden !== marker.isHidden) {
      marker.isHidden = isHidden;
      element.style.visibility = isHidden ? 'hidden' : '';
      if (isHidden) rovingTabIndex.onMarkerHidden(element);
      else rovingTabIndex.onMarkerShown(element);
    }
    if (!isHidden) {
      // Round to whole pixels to keep the marker's text sharp. Don't round while the map moves, because the
      // marker would shake.
      element.style.transform = isMoving
        ? `translate(${x}px,${y}px)`
        : `translate(${Math.round(x)}px,${Math.round(y)}px)`;
    }
  };
  const placeAllMarkers = () => {
    for (const [element, marker] of markers) placeMarker(element as HTMLElement, marker);
  };
  const resizeObserver = new ResizeObserver((entries) => {
    for (const { target, borderBoxSize } of entries) {
      const marker = markers.get(target);
      const box = borderBoxSize[0];
      // Ignore the size 0, which markers have while another screen covers them.
      if (marker && box && box.inlineSize > 0) {
        marker.width = box.inlineSize;
        marker.height = box.blockSize;
        placeMarker(target as HTMLElement, marker);
        onFirstPlaced?.();
      }
    }
  });

  return {
    host,
    add(element: HTMLElement) {
      const marker: MarkerEntry = {
        position: [0, 0],
        anchor: 'bottom',
        x: 0,
        y: 0,
        width: 0,
        height: 0,
        isHidden: true,
      };
      element.style.visibility = 'hidden';
      markers.set(element, marker);
      resizeObserver.observe(element);
      return {
        move(position: Position, anchor: MarkerProps['anchor']) {
          marker.position = position;
          marker.anchor = anchor;
          placeMarker(element, marker);
        },
        remove() {
          markers.delete(element);
          rovingTabIndex.onMarkerHidden(element);
          resizeObserver.unobserve(element);
        },
      };
    },
    /**
     * Moves all markers into `container`, and places them with `projection`, which converts coordinates to
     * pixels.
     */
    attach(container: HTMLElement, containerSize: Size, projection: Project) {
      if (host.parentElement !== container) container.append(host);
      size = containerSize;
      project = projection;
      isMoving = false;
      placeAllMarkers();
    },
    /** Calls the listener once, when the first marker has been placed. Returns a function to cancel this. */
    onFirstMarkerPlaced(listener: () => void) {
      onFirstPlaced = () => {
        onFirstPlaced = undefined;
        listener();
      };
      return () => {
        onFirstPlaced = undefined;
      };
    },
    setMoving(moving: boolean) {
      isMoving = moving;
      placeAllMarkers();
    },
  };
}

export type MarkerLayer = ReturnType<typeof createMarkerLayer>;
