import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import type { ListHandle, ListProps } from './types';

type BrowserList = ListHandle & { _listRef?: { teardownWebWheelHandler?: () => void } };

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
  const list = useRef<FlatList<Item> & BrowserList>(null);
  useImperativeHandle(ref, () => list.current as ListHandle);

  // For the sake of inverted lists it listens to the wheel, and measures itself at every turn.
  // A page with such a listener cannot scroll before its scripts have answered.
  useLayoutEffect(() => list.current?._listRef?.teardownWebWheelHandler?.(), []);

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
      ref={list}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
    />
  );
}
