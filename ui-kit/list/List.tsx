import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ListProps } from './types';

// The library counts columns from the left, where an Arabic row ends.
function Cell({ style, ...props }: ViewProps) {
  const { left, ...place } = StyleSheet.flatten(style);
  return <View {...props} style={[place, { start: left }]} />;
}

// A new first row comes into sight for whoever looks at the top; all others keep their place.
const keepsPlace = { autoscrollToTopThreshold: 1 };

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
    getScrollableNode: () => list.current?.getScrollableNode(),
  }));

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={keepsPlace}
      {...props}
      ref={list}
      data={data}
      CellRendererComponent={Cell}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
      style={StyleSheet.flatten(style)}
      contentContainerStyle={StyleSheet.flatten(contentContainerStyle)}
    />
  );
}
