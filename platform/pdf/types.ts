import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  uri: string;
  title: string;
  /** Shown when the document can't be; a browser has a page of its own for that. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
