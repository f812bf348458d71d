import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { TILE } from './PictureTile';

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
    <FlatList
      data={items}
      numColumns={2}
      nestedScrollEnabled
      keyExtractor={keyOf}
      renderItem={({ item }) => draw(item)}
      getItemLayout={(_, row) => ({ index: row, length: TILE, offset: TILE * row })}
    />
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
