import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '../list';
import { Spinner } from '../progress';

interface PictureGridProps<T> {
  /** Undefined while the pictures are loading. */
  items?: T[];
  getKey: (item: T) => string;
  renderPicture: (item: T) => ReactElement;
}

export function PictureGrid<T>({ items, getKey, renderPicture }: PictureGridProps<T>) {
  if (!items) {
    return (
      <View style={styles.loading}>
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <List
      data={items}
      numColumns={2}
      nestedScrollEnabled
      keyExtractor={getKey}
      renderItem={({ item }) => renderPicture(item)}
    />
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
