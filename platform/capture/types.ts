import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export interface Stamp {
  image: ImageSourcePropType;
  width: number;
  height: number;
}

export interface CaptureAreaHandle {
  /** The address of a PNG of all that the area shows. The stamp is drawn into its top left corner. */
  capture(options?: { fileName?: string; stamp?: Stamp }): Promise<string>;
}

export interface CaptureAreaProps {
  ref?: Ref<CaptureAreaHandle>;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}
