import { useLayoutEffect, useState } from 'react';
import { leaveLayer, turnPage } from '../base';
import { useCalledAway, useIsCovered } from '../handle';

/** An overlay goes with its screen. One that opens below another page waits for the way back. */
export function useLayer(onCalledAway: () => void) {
  useCalledAway(onCalledAway);
  const isCovered = useIsCovered();
  const [isDrawn, setIsDrawn] = useState(!isCovered);
  if (!isCovered && !isDrawn) setIsDrawn(true);

  // The second of two quick taps is no answer to the question that the first one has raised.
  useLayoutEffect(() => {
    turnPage();
    return leaveLayer;
  }, []);
  return { isCovered, isDrawn };
}
