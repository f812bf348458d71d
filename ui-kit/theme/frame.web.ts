import { Dimensions } from 'react-native';

/** As wide as the widest phones. In a wider browser the app stands in a frame of this width. */
export const FRAME_WIDTH = 430;

export function frameSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Math.min(width, FRAME_WIDTH), height };
}
