import { useLayoutEffect, useState } from 'react';
import { leaveLayer, markScreenChanged } from '../base';
import { useCloseOnNavigation, useIsCovered } from '../handle';

/** An overlay goes with its screen. One that opens below another page waits for the way back. */
export function useLayer(onCalledAway: () => void) {
  useCloseOnNavigation(onCalledAway);
  const isCovered = useIsCovered();
  const [isDrawn, setIsDrawn] = useState(!isCovered);
  if (!isCovered && !isDrawn) setIsDrawn(true);

  // The second of two quick taps is no answer to the question that the first one has raised.
  useLayoutEffect(() => {
    markScreenChanged();
    return leaveLayer;
  }, []);
  return { isCovered, isDrawn };
}
