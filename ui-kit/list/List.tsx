import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ListProps } from './types';
import { useRowGap } from './useRowGap';

// Positions a cell from the start of the row. `FlashList` positions cells from the left, which reverses the
// columns in Arabic.
function Cell({ style, ...props }: ViewProps) {
  const { left, ...cellStyle } = StyleSheet.flatten(style);
  return <View {...props} style={[cellStyle, { start: left }]} />;
}

// Scrolls to a new first row only if the user is at the top of the list. Otherwise the visible rows stay in
// place.
const keepScrollPosition = { autoscrollToTopThreshold: 1 };

/** Long vertical list that recycles its rows. */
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
    // `FlashList` takes its distance from its parent's top for a scroll position. Without this view, which
    // starts where the list starts, the first row would never count as viewable, but a row below the screen
    // would.
    <View style={styles.fill}>
      <FlashList
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={keepScrollPosition}
        {...props}
        ref={list}
        data={data}
        CellRendererComponent={Cell}
        refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
        style={StyleSheet.flatten(style)}
        {...useRowGap(contentContainerStyle)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
