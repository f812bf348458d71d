import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

/** What a screen can ask of a list, wherever it runs. */
export interface ListHandle {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  /** Where the platform attaches its own scroll handlers. */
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
   * On Android a row that has left the screen is drawn again with another item and keeps its
   * state. What holds state of one item needs a `key`.
   */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /** Rows are drawn again when it changes. */
  extraData?: unknown;
  numColumns?: number;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  ListEmptyComponent?: Slot;
  onEndReached?: () => void;
  /** In screen lengths before the end. */
  onEndReachedThreshold?: number;
  /** Neither may change while the list is shown. */
  onViewableItemsChanged?: (info: { viewableItems: { item: Item }[] }) => void;
  viewabilityConfig?: { itemVisiblePercentThreshold: number; minimumViewTime: number };
  refreshing?: boolean;
  onRefresh?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}
