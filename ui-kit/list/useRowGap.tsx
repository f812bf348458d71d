import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ListProps } from './types';

/**
 * Turns the `gap` of a list's content style into separators between the rows. Both lists calculate the positions
 * of their rows without the `gap`: on Android the rows would touch, and in browsers long lists would show empty
 * space instead of rows.
 */
export function useRowGap<Item>(style: ListProps<Item>['contentContainerStyle']) {
  const { gap, ...contentContainerStyle }: ViewStyle = StyleSheet.flatten(style) ?? {};
  const height = Number(gap ?? 0);
  const ItemSeparatorComponent = useMemo(
    () => (height ? () => <View style={{ height }} /> : undefined),
    [height],
  );
  return { contentContainerStyle, ItemSeparatorComponent };
}
