import { useLasting } from './useLasting';

export const DOUBLE_TAP = 500;

/**
 * False as long as the second tap of a double one may fall on a page that has just opened. For
 * pages on which it would decide something: their button stands where the last page's stood.
 */
export const useAfterDoubleTap = (isOpen = true) => useLasting(isOpen, DOUBLE_TAP);
