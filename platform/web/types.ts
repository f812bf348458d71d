import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** An address, or a page given as text: that one never runs in the app's own origin. */
  uri?: string;
  html?: string;
  /** No script of the page runs. */
  isStill?: boolean;
  /** What a screen reader calls the page. */
  title: string;
  /**
   * Every address that the view reaches, the first included. A browser tells only those of pages
   * from the app's own server.
   */
  onAddress?: (address: string) => void;
  onLoad?: () => void;
  onError?: () => void;
  /** Drawn over the view until the first page has loaded. */
  loader?: ReactElement;
  style?: StyleProp<ViewStyle>;
}
