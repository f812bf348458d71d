import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/** Methods of a list's ref, the same on Android and in browsers. */
export interface ListHandle {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  /** Returns the native scroll view, to attach scroll handlers. */
  getScrollableNode(): unknown;
}

type Slot = ComponentType | ReactElement | null;

export interface ListProps<Item>
  extends Pick<
    ScrollViewProps,
    | 'keyboardShouldPersistTaps'
    | 'keyboardDismissMode'
    | 'nestedScrollEnabled'
    | 'onScroll'
    | 'onScrollBeginDrag'
    | 'onScrollEndDrag'
    | 'scrollEnabled'
    | 'scrollEventThrottle'
    | 'showsVerticalScrollIndicator'
    | 'testID'
  > {
  ref?: Ref<ListHandle>;
  data: readonly Item[] | null | undefined;
  /**
   * On Android, a row is reused for another item when its own item is deleted or leaves the screen. Rows with
   * state, mutations, or dialogs need a `key` that belongs to the item. Otherwise, an open dialog could delete
   * the wrong item.
   */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /** When this value changes, the rows re-render. */
  extraData?: unknown;
  numColumns?: number;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  ListEmptyComponent?: Slot;
  onEndReached?: () => void;
  /** Distance from the end at which `onEndReached` is called, in heights of the list. */
  onEndReachedThreshold?: number;
  /** `onViewableItemsChanged` and `viewabilityConfig` must not change after the first render. */
  onViewableItemsChanged?: (info: { viewableItems: { item: Item }[] }) => void;
  viewabilityConfig?: { itemVisiblePercentThreshold: number; minimumViewTime: number };
  refreshing?: boolean;
  onRefresh?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}
