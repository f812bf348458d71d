import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '../list';
import { Spinner } from '../progress';

interface PictureGridProps<T> {
  /** None while they are being read. */
  items?: T[];
  keyOf: (item: T) => string;
  draw: (item: T) => ReactElement;
}

export function PictureGrid<T>({ items, keyOf, draw }: PictureGridProps<T>) {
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
      keyExtractor={keyOf}
      renderItem={({ item }) => draw(item)}
    />
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
