import type { ReactElement } from 'react';
import { View } from 'react-native';
import { List, Loader, layout } from '@/ui-kit';

interface PickerGridProps<Item> {
  /** Undefined until the items have loaded. */
  items?: Item[];
  isLoading: boolean;
  columns: number;
  getItemKey: (item: Item) => string;
  renderCell: (item: Item) => ReactElement;
  /** The items re-render when this value changes. */
  extraData?: unknown;
}

export function PickerGrid<Item>({
  items,
  isLoading,
  columns,
  getItemKey,
  renderCell,
  extraData,
}: PickerGridProps<Item>) {
  return (
    <View style={layout.flex1}>
      {items ? (
        <List
          data={items}
          numColumns={columns}
          keyExtractor={getItemKey}
          extraData={extraData}
          renderItem={({ item }) => renderCell(item)}
        />
      ) : (
        isLoading && <Loader overlay />
      )}
    </View>
  );
}
