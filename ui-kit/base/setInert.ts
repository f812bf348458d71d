import type { View } from 'react-native';

/** Makes a hidden view inert in browsers. Otherwise the Tab key would still reach the buttons inside. */
export function setInert(view: View | null, inert = true) {
  if (view && 'inert' in view) view.inert = inert;
}
