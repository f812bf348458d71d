import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** An address, or a page given as text: that one never runs in the app's own origin. */
  uri?: string;
  html?: string;
  /** No script of the page runs. */
  isStill?: boolean;
  /** Finds nothing that earlier pages have kept about their user. A browser keeps that to itself. */
  isPrivate?: boolean;
  /** Addresses for which it is false open outside the app. A browser follows every link inside. */
  isInside?: (address: string) => boolean;
  /** What a screen reader calls the page. */
  title: string;
  /**
   * Every address that the view reaches, the first included. A browser tells only those of pages
   * from the app's own server.
   */
  onAddress?: (address: string) => void;
  /** Drawn over the view until the first page has loaded. */
  loader?: ReactElement;
  /**
   * Takes the place of a page that does not load; `retry` starts from the first one again. A
   * browser shows a page of its own.
   */
  notLoaded?: (retry: () => void) => ReactElement;
  /** `notLoaded` takes the place of a page that was in use. What its user did there may have counted. */
  onLost?: () => void;
  style?: StyleProp<ViewStyle>;
}
