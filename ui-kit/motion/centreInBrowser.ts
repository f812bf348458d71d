import type { ScrollView, View } from 'react-native';

/**
 * Brings an item of a horizontal list into its middle. The distance is measured on the screen: a
 * browser counts the offset of a right-to-left list downwards from 0. Its own `scrollIntoView`
 * would move what lies around the list as well.
 */
export function centreInBrowser(list: ScrollView | null, item: View | null | undefined, animated: boolean) {
  const scroller = list?.getScrollableNode() as HTMLElement | undefined;
  if (!scroller || !item) return;
  const outer = scroller.getBoundingClientRect();
  const inner = (item as unknown as HTMLElement).getBoundingClientRect();
  const distance = inner.left + inner.width / 2 - (outer.left + outer.width / 2);
  scroller.scrollBy({ left: distance, behavior: animated ? 'smooth' : 'instant' });
}
