import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import { currentEntry, keepBelow, navigationRef } from './navigationRef';
import { useIsCurrentScreen } from './useIsCurrentScreen';

const subscribe = (redraw: () => void) => navigationRef.addListener('state', redraw);

/** Whether another page lies over the calling part's screen. */
export function useIsCovered(): boolean {
  const isCurrentScreen = useIsCurrentScreen();
  const isCovered = () => !isCurrentScreen();
  return useSyncExternalStore(subscribe, isCovered, isCovered);
}

const layers = new Set<{ screen?: string; close: () => void }>();

/** Takes away what lies over the page, or else over the current one. */
export function closeLayers(screen = currentEntry()?.key) {
  if (screen) for (const layer of [...layers]) if (layer.screen === screen) layer.close();
}

/**
 * For links and push messages. Whatever lies over a page waits below the pages that it leads to
 * itself; the user who is called away from it, or back to it, finds the bare page.
 */
export function fromOutside(open: () => unknown) {
  closeLayers();
  keepBelow(open);
  closeLayers();
}

/** `close` runs when the user is called away from the calling part's screen, or back to it. */
export function useCalledAway(close: () => void) {
  const screen = useContext(NavigationRouteContext)?.key;
  const latest = useRef(close);
  latest.current = close;

  useEffect(() => {
    const layer = { screen, close: () => latest.current() };
    layers.add(layer);
    return () => {
      layers.delete(layer);
    };
  }, [screen]);
}
