import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  uri?: string;
  /** HTML text of a page, as an alternative to `uri`. The page doesn't run in the app's own origin. */
  html?: string;
  disableScripts?: boolean;
  /** Starts the page without cookies of earlier pages. Has no effect in a browser. */
  isPrivate?: boolean;
  /** Lets the page open any other app, such as the bank's. Has no effect in a browser. */
  canOpenOtherApps?: boolean;
  /** Return false to open a URL outside the app. Not used in browsers: every link opens inside the page. */
  shouldOpenInside?: (url: string) => boolean;
  /** Name of the page for screen readers. */
  title: string;
  /** Called with each URL that the page navigates to. Browsers report only URLs of the app's own server. */
  onUrlChange?: (url: string) => void;
  /** Shown over the web view until the first page has loaded. */
  loader?: ReactElement;
  /** Replaces a page that failed to load. `retry` loads the first page again. Not used in browsers. */
  notLoaded?: (retry: () => void) => ReactElement;
  /**
   * Called if the web page crashes or fails to load after the server has responded at least once. The user's
   * last action on the page, such as confirming a payment, may have succeeded.
   */
  onPageLost?: () => void;
  style?: StyleProp<ViewStyle>;
}
