import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import type { ListHandle, ListProps } from './types';
import { useRowGap } from './useRowGap';

type BrowserList = ListHandle & { _listRef?: { teardownWebWheelHandler?: () => void } };

/**
 * Long vertical list for browsers. Uses `FlatList`, because `FlashList` loses its scroll position in browsers
 * when another screen covers the list.
 */
export function List<Item>({
  ref,
  refreshing,
  onScrollBeginDrag,
  onScrollEndDrag,
  contentContainerStyle,
  ...props
}: ListProps<Item>) {
  const list = useRef<FlatList<Item> & BrowserList>(null);
  useImperativeHandle(ref, () => list.current as ListHandle);

  // Removes the wheel listener of `FlatList`, which only inverted lists need. With the listener, browsers
  // can't scroll before JavaScript has responded, and the list is measured on each wheel event.
  useLayoutEffect(() => list.current?._listRef?.teardownWebWheelHandler?.(), []);

  // While the sign-in form hid the list, `FlatList` may have read the scroll position 0. It would then render no
  // rows at the visible position. This effect also runs when the list is shown again.
  useLayoutEffect(() => {
    const element = list.current?.getScrollableNode() as HTMLElement | undefined;
    if (element?.scrollTop) element.dispatchEvent(new Event('scroll'));
  }, []);

  // Browsers send no drag events, so a drag lasts as long as the finger touches the list.
  const drag = { onTouchStart: onScrollBeginDrag, onTouchEnd: onScrollEndDrag } as object;
  return (
    <FlatList
      // Renders few rows at a time, and only rows near the visible ones. Otherwise fast scrolling stutters.
      initialNumToRender={8}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      {...props}
      {...drag}
      {...useRowGap(contentContainerStyle)}
      ref={list}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
    />
  );
}
