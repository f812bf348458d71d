import type { Ref } from 'react';
import { FlatList } from 'react-native';
import type { ListProps } from './types';

/**
 * The recycling list loses its place in a browser as soon as another screen
 * covers it; this one keeps it.
 */
export function List<Item>({ ref, refreshing, ...props }: ListProps<Item>) {
  return (
    <FlatList
      {...props}
      ref={ref as Ref<FlatList<Item>>}
      refreshing={props.onRefresh ? Boolean(refreshing) : undefined}
    />
  );
}
