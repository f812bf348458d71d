import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import { currentEntry, keepBelow, navigationRef } from './navigationRef';
import { hasUnsavedInput } from './unsavedInput';
import { useIsCurrentScreen } from './useIsCurrentScreen';

const subscribe = (redraw: () => void) => navigationRef.addListener('state', redraw);

/** Whether another page lies over the calling part's screen. */
export function useIsCovered(): boolean {
  const isCurrentScreen = useIsCurrentScreen();
  const isCovered = () => !isCurrentScreen();
  return useSyncExternalStore(subscribe, isCovered, isCovered);
}

interface Layer {
  pageKey?: string;
  close: () => void;
  holdsText: boolean;
}

const layers = new Set<Layer>();

function closeThose(pageKey: string | undefined, isClosed: (layer: Layer) => boolean) {
  if (!pageKey) return;
  for (const layer of [...layers]) if (layer.pageKey === pageKey && isClosed(layer)) layer.close();
}

/** Takes away whatever lies over the page. */
export const closeOverlays = (pageKey?: string) => closeThose(pageKey, () => true);

function callAway() {
  const page = currentEntry();
  const hasText = page && hasUnsavedInput([page]);
  closeThose(page?.key, ({ holdsText }) => !(holdsText && hasText));
}

/**
 * For links and push messages. Whatever lies over a page waits below the pages that it leads to
 * itself; the user who is called away from it, or back to it, finds the bare page, unless something
 * was typed there.
 */
export function openFromOutside(open: () => unknown) {
  callAway();
  keepBelow(open);
  callAway();
}

/**
 * `close` runs when the user is called away from the calling part's screen, or back to it: of a
 * layer that may hold typed text, only while its page has none.
 */
export function useCloseOnNavigation(close: () => void, { holdsText = false } = {}) {
  const pageKey = useContext(NavigationRouteContext)?.key;
  const latest = useRef(close);
  latest.current = close;

  useEffect(() => {
    const layer = { pageKey, close: () => latest.current(), holdsText };
    layers.add(layer);
    return () => {
      layers.delete(layer);
    };
  }, [pageKey, holdsText]);
}
