import { View } from 'react-native';
import { getSize } from '../theme';

interface SpacerProps {
  width: number;
  height?: number;
}

/** A gap in units of the 360-wide design. */
export function Spacer({ width, height }: SpacerProps) {
  return <View style={getSize(width, height)} />;
}
