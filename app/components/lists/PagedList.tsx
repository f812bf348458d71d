import { type ReactElement, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppWindowSize } from '@/platform/window';
import { AnimatedFlatList } from '../animatedLists';
import { LoadingOrError, PagedListFooter } from './RequestState';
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
  /** `before` is the previous row, for example to show a heading where a new section starts. */
  renderRow(row: Row, before?: Row): ReactElement | null;
  /**
   * Must be the same function in every render, because React Native lists don't allow this prop to change.
   */
  onViewableItemsChanged?(info: { viewableItems: { item: Row }[] }): void;
  /** Shown if the list is empty. Usually an `EmptyStateNotice`. */
  empty?: ReactElement;
  /** Shown while the first rows are loading. */
  placeholder?: ReactElement;
  /** If true, the user can pull the list down to reload all rows. */
  canRefresh?: boolean;
  /** The distance from the end at which the next page is loaded, as a multiple of the list's height. */
  endThreshold?: number;
}

/** Shows the rows from `usePagedList`, or the reason why rows are missing. */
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
  const { height } = useAppWindowSize();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await list.refresh();
    setIsRefreshing(false);
  };

  // Memoized, because a new function would re-render every row.
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => renderRow(item, rows[index - 1]),
    [renderRow, rows],
  );

  return (
    <AnimatedFlatList
      {...props}
      contentContainerStyle={[contentContainerStyle, !rows.length && styles.fillHeight]}
      data={rows}
      renderItem={renderItem}
      keyExtractor={list.getRowKey}
      onEndReached={list.loadMore}
      onEndReachedThreshold={endThreshold}
      refreshing={isRefreshing}
      onRefresh={canRefresh ? refresh : undefined}
      ListEmptyComponent={
        // Keep the list as high as the screen while it loads. Otherwise the header would move when the user
        // changes a filter in it.
        <View
          style={request.isFetching && props.ListHeaderComponent ? { minHeight: height } : styles.fillHeight}
        >
          <LoadingOrError request={request} placeholder={placeholder} empty={empty ?? <View />} />
        </View>
      }
      ListFooterComponent={rows.length ? <PagedListFooter request={request} /> : null}
    />
  );
}

// Without rows, the list shows a loading indicator or a message, which fills the remaining height.
const styles = StyleSheet.create({ fillHeight: { flexGrow: 1 } });
