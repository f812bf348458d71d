import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ListProps } from './types';

/** A long vertical list that recycles its rows. */
export function List<Item>({
  ref,
  data,
  refreshing,
  style,
  contentContainerStyle,
  ...props
}: ListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);

  useImperativeHandle(ref, () => ({
    scrollToOffset: (to) => list.current?.scrollToOffset(to),
    scrollToEnd: (options) => {
      list.current?.scrollToEnd(options);
    },
    getScrollableNode: () => list.current?.getScrollableNode(),
  }));

  return (
    <FlashList
      {...props}
      ref={list}
      data={data}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
      style={StyleSheet.flatten(style)}
      contentContainerStyle={StyleSheet.flatten(contentContainerStyle)}
    />
  );
}
