import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  uri: string;
  title: string;
  /** Shown if the document can't be loaded. Browsers show their own error page instead. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
