import type { ScrollView, View } from 'react-native';
import { prefersReducedMotion, scrollToCenterInBrowser } from '../motion';

export const scrollToTab = (bar: ScrollView | null, tab: View | null, _x: number) =>
  scrollToCenterInBrowser(bar, tab, !prefersReducedMotion());
