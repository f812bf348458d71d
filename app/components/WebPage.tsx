import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/web';
import { AboveKeyboard } from '@/ui-kit';
import { NotLoaded } from './lists';

const failed = { isFetching: false, isError: true, isPaused: false, notLoaded: 'page_not_loaded' } as const;

/** A page of the web above the keyboard, and a way on when it does not load. */
export const WebPage = (props: Omit<WebViewProps, 'notLoaded'>) => (
  <AboveKeyboard style={styles.page}>
    <WebView {...props} notLoaded={(retry) => <NotLoaded request={{ ...failed, retry }} />} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
