import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { colors, getSize, step } from '../theme';
import { Spinner } from './Spinner';

interface LoaderProps {
  /** If true, covers the parent. The content below can still be pressed. */
  overlay?: boolean;
  width?: number;
  height?: number;
  size?: ActivityIndicatorProps['size'];
  color?: string;
}

export function Loader({
  overlay,
  width = 40,
  height = 40,
  size = 'large',
  color = colors.PRIMARY_05,
}: LoaderProps) {
  return (
    <View style={[styles.block, overlay ? StyleSheet.absoluteFill : styles.padded]}>
      <Spinner size={size} color={color} style={getSize(width, height)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  padded: { padding: step(1) },
});
