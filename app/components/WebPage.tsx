import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/web';
import { KeyboardAvoidingArea } from '@/ui-kit';
import { LoadingOrError } from './lists';

const errorState = {
  isFetching: false,
  isError: true,
  isPaused: false,
  notLoaded: 'page_not_loaded',
} as const;

/**
 * Shows a web page that the keyboard never covers. If the page doesn't load, shows an error with a retry
 * button.
 */
export const WebPage = (props: Omit<WebViewProps, 'notLoaded'>) => (
  <KeyboardAvoidingArea style={styles.page}>
    <WebView {...props} notLoaded={(retry) => <LoadingOrError request={{ ...errorState, retry }} />} />
  </KeyboardAvoidingArea>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
