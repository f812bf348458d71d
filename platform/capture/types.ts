import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export interface Stamp {
  image: ImageSourcePropType;
  width: number;
  height: number;
}

export interface CaptureAreaHandle {
  /** Returns the URL of a PNG image of the area. `stamp`, such as a logo, is added in the top left corner. */
  capture(options?: { fileName?: string; stamp?: Stamp }): Promise<string>;
}

export interface CaptureAreaProps {
  ref?: Ref<CaptureAreaHandle>;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}
