import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Pressable } from '../base';
import { Dimensions } from '../theme';

// Half the window width, for two pictures in a row.
const TILE_SIZE = Dimensions.deviceWidth / 2;

interface PictureTileProps {
  uri?: string;
  label?: string;
  onPress: () => void;
  children?: ReactNode;
}

export function PictureTile({ uri, label, onPress, children }: PictureTileProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      {uri ? <Image source={{ uri }} style={StyleSheet.absoluteFill} /> : null}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { height: TILE_SIZE, justifyContent: 'flex-end', width: TILE_SIZE },
  pressed: { opacity: 0.8 },
});
