import { useState } from 'react';
import { useCalledAway, useIsCovered } from '../handle';

/** An overlay goes with its screen. One that opens below another page waits for the way back. */
export function useLayer(onCalledAway: () => void) {
  useCalledAway(onCalledAway);
  const isCovered = useIsCovered();
  const [isDrawn, setIsDrawn] = useState(!isCovered);
  if (!isCovered && !isDrawn) setIsDrawn(true);
  return { isCovered, isDrawn };
}
