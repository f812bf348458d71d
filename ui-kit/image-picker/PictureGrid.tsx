import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { List } from '../list';
import { colors } from '../theme';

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
        <ActivityIndicator size="large" color={colors.PRIMARY} />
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
