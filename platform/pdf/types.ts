import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  uri: string;
  title: string;
  /** Shown on Android while the document is downloaded. */
  loader?: ReactNode;
  /** Shown if the document can't be loaded. Browsers show their own error page instead. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
