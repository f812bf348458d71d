import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { AlbumItem } from '@/platform/photos';
import { getSize, Pressable } from '@/ui-kit';

interface MediaCellProps {
  item: AlbumItem;
  label: string;
  isChecked?: boolean;
  onPress: () => void;
  children: ReactNode;
}

export const MediaCell = ({ item, label, isChecked, onPress, children }: MediaCellProps) => (
  <Pressable
    role={isChecked === undefined ? 'button' : 'checkbox'}
    aria-checked={isChecked}
    aria-label={label}
    onPress={onPress}
    style={[getSize(90, 90), styles.cell]}
  >
    <Image source={{ uri: item.image.uri }} style={styles.picture} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ cell: { padding: 1 }, picture: { flex: 1 } });
