import type { Ref } from 'react';
import { FlatList } from 'react-native';
import type { ListProps } from './types';

/**
 * The recycling list loses its place in a browser as soon as another screen
 * covers it; this one keeps it.
 */
export function List<Item>({
  ref,
  refreshing,
  onScrollBeginDrag,
  onScrollEndDrag,
  ...props
}: ListProps<Item>) {
  // A browser reports no drags; they are as long as the finger is down.
  const drag = { onTouchStart: onScrollBeginDrag, onTouchEnd: onScrollEndDrag } as object;
  return (
    <FlatList
      // Rows come few at a time, or a quick scroll stutters, and the page keeps those
      // close by only.
      initialNumToRender={8}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      {...props}
      {...drag}
      ref={ref as Ref<FlatList<Item>>}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
    />
  );
}
