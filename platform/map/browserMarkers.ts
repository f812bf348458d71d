import type { Position, Project, Size } from './region';
import { createTabStop, type Spot } from './tabStop';
import type { MarkerProps } from './types';

interface Placed extends Spot {
  position: Position;
  anchor: MarkerProps['anchor'];
  width: number;
  height: number;
  isHidden: boolean;
}

const OUT_OF_SIGHT = 150;

/**
 * Holds the markers' elements over the map. It needs no map library: markers stand in their
 * places while that is still loading.
 */
export function createMarkerLayer() {
  const host = document.createElement('div');
  host.className = 'map-markers';
  host.addEventListener('dblclick', (event) => event.stopPropagation());
  const markers = new Map<Element, Placed>();
  let project: Project | null = null;
  let size: Size = { width: 0, height: 0 };
  let isMoving = false;
  let onFirst: (() => void) | undefined;

  const stop = createTabStop(host, () => [...markers].filter(([, { isHidden }]) => !isHidden));

  const place = (element: HTMLElement, marker: Placed) => {
    if (!project || marker.width === 0) return;
    const point = project(marker.position);
    marker.x = point.x;
    marker.y = point.y;
    const x = point.x - marker.width / 2;
    const y = point.y - (marker.anchor === 'center' ? marker.height / 2 : marker.height);
    const isHidden =
      x + marker.width < -OUT_OF_SIGHT ||
      y + marker.height < -OUT_OF_SIGHT ||
      x > size.width + OUT_OF_SIGHT ||
      y > size.height + OUT_OF_SIGHT;
    if (isHidden !== marker.isHidden) {
      marker.isHidden = isHidden;
      element.style.visibility = isHidden ? 'hidden' : '';
      if (isHidden) stop.leave(element);
      else stop.offer(element);
    }
    if (!isHidden) {
      // Whole pixels keep the text sharp, but would make the marker tremble while the map moves.
      element.style.transform = isMoving
        ? `translate(${x}px,${y}px)`
        : `translate(${Math.round(x)}px,${Math.round(y)}px)`;
    }
  };
  const placeAll = () => {
    for (const [element, marker] of markers) place(element as HTMLElement, marker);
  };
  const sizes = new ResizeObserver((entries) => {
    for (const { target, borderBoxSize } of entries) {
      const marker = markers.get(target);
      const box = borderBoxSize[0];
      // A covered screen measures 0: the marker keeps the size that it had.
      if (marker && box && box.inlineSize > 0) {
        marker.width = box.inlineSize;
        marker.height = box.blockSize;
        place(target as HTMLElement, marker);
        onFirst?.();
      }
    }
  });

  return {
    host,
    add(element: HTMLElement) {
      const marker: Placed = {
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
      sizes.observe(element);
      return {
        move(position: Position, anchor: MarkerProps['anchor']) {
          marker.position = position;
          marker.anchor = anchor;
          place(element, marker);
        },
        remove() {
          markers.delete(element);
          stop.leave(element);
          sizes.unobserve(element);
        },
      };
    },
    /** Puts the markers into a container and places them by its projection from now on. */
    attach(container: HTMLElement, containerSize: Size, projection: Project) {
      if (host.parentElement !== container) container.append(host);
      size = containerSize;
      project = projection;
      isMoving = false;
      placeAll();
    },
    /** Calls once a marker has its place; `stop` forgets the call. */
    whenFirstStands(listener: () => void) {
      onFirst = () => {
        onFirst = undefined;
        listener();
      };
      return () => {
        onFirst = undefined;
      };
    },
    follow(moving: boolean) {
      isMoving = moving;
      placeAll();
    },
  };
}

export type MarkerLayer = ReturnType<typeof createMarkerLayer>;
