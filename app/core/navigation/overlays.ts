import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import { currentEntry, navigationRef, openAndKeepInputBelowDeepLink } from './navigationRef';
import { hasUnsavedInput } from './unsavedInput';
import { useGetIsCurrentScreen } from './useGetIsCurrentScreen';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Returns whether another screen covers the calling component's screen. */
export function useIsScreenCovered(): boolean {
  const isCurrentScreen = useGetIsCurrentScreen();
  const isCovered = () => !isCurrentScreen();
  return useSyncExternalStore(subscribe, isCovered, isCovered);
}

interface Overlay {
  routeKey?: string;
  close: () => void;
  staysOpenWithUnsavedInput: boolean;
}

const overlays = new Set<Overlay>();

function closeMatchingOverlays(routeKey: string | undefined, shouldClose: (overlay: Overlay) => boolean) {
  if (!routeKey) return;
  for (const overlay of [...overlays])
    if (overlay.routeKey === routeKey && shouldClose(overlay)) overlay.close();
}

/** Closes all modals, sheets, and drawers on the screen with this route key. */
export const closeOverlaysOnScreen = (routeKey?: string) => closeMatchingOverlays(routeKey, () => true);

function closeOverlaysWithoutInput() {
  const currentRoute = currentEntry();
  const hasInput = currentRoute && hasUnsavedInput([currentRoute]);
  closeMatchingOverlays(
    currentRoute?.key,
    ({ staysOpenWithUnsavedInput }) => !(staysOpenWithUnsavedInput && hasInput),
  );
}

/**
 * Runs `open`, which opens a screen from a link or push message. Closes the overlays on the screen that the
 * user leaves and on the screen that opens. An overlay that may contain text stays open if its screen has
 * unsaved input.
 */
export function openFromOutside(open: () => unknown) {
  closeOverlaysWithoutInput();
  openAndKeepInputBelowDeepLink(open);
  closeOverlaysWithoutInput();
}

/**
 * Runs `close` when a link or push message takes the user away from the component's screen, or back to it.
 * With `staysOpenWithUnsavedInput`, `close` doesn't run while the screen has unsaved input. When the session
 * expires, `close` always runs.
 */
export function useCloseOnLinkOrPushMessage(close: () => void, { staysOpenWithUnsavedInput = false } = {}) {
  const routeKey = useContext(NavigationRouteContext)?.key;
  const latestClose = useRef(close);
  latestClose.current = close;

  useEffect(() => {
    const overlay = { routeKey, close: () => latestClose.current(), staysOpenWithUnsavedInput };
    overlays.add(overlay);
    return () => {
      overlays.delete(overlay);
    };
  }, [routeKey, staysOpenWithUnsavedInput]);
}
