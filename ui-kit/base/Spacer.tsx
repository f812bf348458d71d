import { View } from 'react-native';
import { getSize } from '../theme';

interface SpacerProps {
  width: number;
  height?: number;
}

/** Empty space. `width` and `height` apply to a 360 dp wide screen and are scaled to the actual screen. */
export function Spacer({ width, height }: SpacerProps) {
  return <View style={getSize(width, height)} />;
}
