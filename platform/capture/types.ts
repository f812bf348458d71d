import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export type Stamp = { image: ImageSourcePropType; width: number; height: number };

export type CaptureAreaHandle = {
  /** The address of a PNG of all that the area shows. The stamp is drawn into its top left corner. */
  capture(options?: { fileName?: string; stamp?: Stamp }): Promise<string>;
};

export type CaptureAreaProps = {
  ref?: Ref<CaptureAreaHandle>;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};
