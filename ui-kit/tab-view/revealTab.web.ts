import type { ScrollView, View } from 'react-native';
import { centreInBrowser, prefersReducedMotion } from '../motion';

export const revealTab = (bar: ScrollView | null, tab: View | null, _x: number) =>
  centreInBrowser(bar, tab, !prefersReducedMotion());
