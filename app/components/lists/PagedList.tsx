import { type ReactElement, useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedFlatList } from '../animatedLists';
import { ListEnd, NotLoaded } from './ListRequest';
import type { PagedRows } from './usePagedList';

type AnimatedListProps = Parameters<typeof AnimatedFlatList>[0];

export interface PagedListProps<Row>
  extends Pick<
    AnimatedListProps,
    | 'ref'
    | 'ListHeaderComponent'
    | 'contentContainerStyle'
    | 'onScroll'
    | 'onScrollBeginDrag'
    | 'onScrollEndDrag'
    | 'scrollEventThrottle'
    | 'viewabilityConfig'
  > {
  list: PagedRows<Row>;
  /** Gets the row before it too, for a heading where a new section begins. */
  renderRow(row: Row, before?: Row): ReactElement | null;
  /** Never changes while the list is shown. */
  onViewableItemsChanged?(info: { viewableItems: { item: Row }[] }): void;
  /** Shown when there is nothing to list: a `ListNotice`. */
  empty?: ReactElement;
  /** Stands for the first rows while they load. */
  placeholder?: ReactElement;
  /** Pulling the list down loads it anew. */
  canRefresh?: boolean;
  /** How far from the end the next page is asked for, in screen lengths. */
  endThreshold?: number;
}

/** Draws what `usePagedList` holds, and says why rows are missing. */
export function PagedList<Row>({
  list,
  renderRow,
  empty,
  placeholder,
  canRefresh,
  endThreshold = 0.5,
  contentContainerStyle,
  ...props
}: PagedListProps<Row>) {
  const { rows, request } = list;
  const { height } = useWindowDimensions();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await list.refresh();
    setIsRefreshing(false);
  };

  // A new function draws every row again.
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => renderRow(item, rows[index - 1]),
    [renderRow, rows],
  );

  return (
    <AnimatedFlatList
      {...props}
      contentContainerStyle={[contentContainerStyle, !rows.length && styles.free]}
      data={rows}
      renderItem={renderItem}
      keyExtractor={list.keyOf}
      onEndReached={list.loadMore}
      onEndReachedThreshold={endThreshold}
      refreshing={isRefreshing}
      onRefresh={canRefresh ? refresh : undefined}
      ListEmptyComponent={
        // While the rows of another choice are awaited, the header with that choice stays where it is.
        <View style={request.isFetching && props.ListHeaderComponent ? { minHeight: height } : styles.free}>
          <NotLoaded request={request} placeholder={placeholder} empty={empty ?? <View />} />
        </View>
      }
      ListFooterComponent={rows.length ? <ListEnd request={request} /> : null}
    />
  );
}

// What stands for the rows has the whole height to itself.
const styles = StyleSheet.create({ free: { flexGrow: 1 } });
