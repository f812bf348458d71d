import type { ScrollView, View } from 'react-native';

/**
 * Scrolls a horizontal list until an item is in the middle. Uses positions on the screen, because the scroll
 * offset of a right-to-left list is negative in browsers. `scrollIntoView` would also scroll the views around
 * the list.
 */
export function scrollToCenterInBrowser(
  list: ScrollView | null,
  item: View | null | undefined,
  animated: boolean,
) {
  const scroller = list?.getScrollableNode() as HTMLElement | undefined;
  if (!scroller || !item) return;
  const outer = scroller.getBoundingClientRect();
  const inner = (item as unknown as HTMLElement).getBoundingClientRect();
  const distance = inner.left + inner.width / 2 - (outer.left + outer.width / 2);
  scroller.scrollBy({ left: distance, behavior: animated ? 'smooth' : 'instant' });
}
