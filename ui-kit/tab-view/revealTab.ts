import type { ScrollView, View } from 'react-native';
import { prefersReducedMotion } from '../motion';

/** Scrolls the tab bar until the tab is seen whole. */
export function revealTab(bar: ScrollView | null, _tab: View | null, x: number) {
  bar?.scrollTo({ x: Math.max(x - 60, 0), animated: !prefersReducedMotion() });
}
