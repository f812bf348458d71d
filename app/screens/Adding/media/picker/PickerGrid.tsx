import type { ReactElement } from 'react';
import { View } from 'react-native';
import { List, Loader, layout } from '@/ui-kit';

interface PickerGridProps<Item> {
  /** None until they have been read. */
  items?: Item[];
  isLoading: boolean;
  columns: number;
  keyOf: (item: Item) => string;
  draw: (item: Item) => ReactElement;
  /** The tiles are drawn again when it changes. */
  extraData?: unknown;
}

export function PickerGrid<Item>({
  items,
  isLoading,
  columns,
  keyOf,
  draw,
  extraData,
}: PickerGridProps<Item>) {
  return (
    <View style={layout.flex1}>
      {items ? (
        <List
          data={items}
          numColumns={columns}
          keyExtractor={keyOf}
          extraData={extraData}
          renderItem={({ item }) => draw(item)}
        />
      ) : (
        isLoading && <Loader overlay />
      )}
    </View>
  );
}
