import type { View } from 'react-native';

/** What is hidden or silent in a browser would still be a stop for the Tab key. */
export function setInert(view: View | null, inert = true) {
  if (view && 'inert' in view) view.inert = inert;
}
