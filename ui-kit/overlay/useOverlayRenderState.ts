import { useLayoutEffect, useState } from 'react';
import { ignoreDoubleTapAfterOverlayClose, ignoreDoubleTapAfterScreenChange } from '../base';
import { useCloseOnLinkOrPushMessage, useIsScreenCovered } from '../handle';

/**
 * Returns whether to render an overlay, and whether another screen covers the overlay's screen. An overlay
 * that opens on a covered screen is rendered only when the user returns to that screen.
 */
export function useOverlayRenderState(onForcedClose: () => void) {
  useCloseOnLinkOrPushMessage(onForcedClose);
  const isCovered = useIsScreenCovered();
  const [isRendered, setIsRendered] = useState(!isCovered);
  if (!isCovered && !isRendered) setIsRendered(true);

  // If a double tap opens or closes the overlay, the second tap must not press a button that has just
  // appeared.
  useLayoutEffect(() => {
    ignoreDoubleTapAfterScreenChange();
    return ignoreDoubleTapAfterOverlayClose;
  }, []);
  return { isCovered, isRendered };
}
