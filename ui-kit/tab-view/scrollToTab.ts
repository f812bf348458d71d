import type { ScrollView, View } from 'react-native';
import { prefersReducedMotion } from '../motion';

/** Scrolls the tab bar so that the tab is near the left edge. */
export function scrollToTab(bar: ScrollView | null, _tab: View | null, x: number) {
  bar?.scrollTo({ x: Math.max(x - 60, 0), animated: !prefersReducedMotion() });
}
