import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { prefersReducedMotion } from '../motion';

export interface PagerProps {
  /** Titles of the tabs, if the pages belong to tabs. */
  titles?: readonly string[];
  pages: readonly ReactNode[];
  index: number;
  /** Called when the user swiped to another page. */
  onSwipe: (index: number) => void;
  swipeEnabled?: boolean;
}

export function Pager({ pages, index, onSwipe, swipeEnabled = true }: PagerProps) {
  const pager = useRef<PagerView>(null);
  // Whether the user is swiping. Only then is `onSwipe` called: when the user presses a tab, `PagerView` also
  // reports the pages that it passes on the way.
  const isDragged = useRef(false);
  const hasReportedPage = useRef(false);

  useEffect(() => {
    isDragged.current = false;
    if (prefersReducedMotion()) pager.current?.setPageWithoutAnimation(index);
    else pager.current?.setPage(index);
  }, [index]);

  return (
    <PagerView
      ref={pager}
      style={styles.pager}
      initialPage={index}
      scrollEnabled={swipeEnabled}
      onPageScrollStateChanged={({ nativeEvent }) => {
        if (nativeEvent.pageScrollState === 'dragging') isDragged.current = true;
      }}
      onPageSelected={({ nativeEvent: { position } }) => {
        if (isDragged.current) onSwipe(position);
        // The pager reports its first page once it has pages. Before that, it ignores `setPage`.
        else if (!hasReportedPage.current && position !== index)
          pager.current?.setPageWithoutAnimation(index);
        hasReportedPage.current = true;
      }}
    >
      {pages.map((page, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
        <View key={position} style={styles.pager} collapsable={false}>
          {page}
        </View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
