import type { ScrollView, View } from 'react-native';
import { prefersReducedMotion } from '../motion';

/** Offsets run backwards in a right-to-left page; the browser knows the way. */
export function revealTab(_bar: ScrollView | null, tab: View | null, _x: number) {
  (tab as unknown as HTMLElement | null)?.scrollIntoView({
    inline: 'center',
    block: 'nearest',
    behavior: prefersReducedMotion() ? 'instant' : 'smooth',
  });
}
