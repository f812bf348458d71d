import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/web';
import { AboveKeyboard } from '@/ui-kit';
import { NotLoaded } from './lists';

const failed = { isFetching: false, isError: true, isPaused: false, notLoaded: 'page_not_loaded' } as const;

interface WebPageProps extends Omit<WebViewProps, 'notLoaded'> {
  /** It did not load, and starts from its first address again. */
  onRetry?: () => void;
}

/** A page of the web above the keyboard, and a way on when it does not load. */
export function WebPage({ onRetry, ...props }: WebPageProps) {
  function drawFailure(startAgain: () => void) {
    const retry = () => {
      onRetry?.();
      startAgain();
    };
    return <NotLoaded request={{ ...failed, retry }} />;
  }
  return (
    <AboveKeyboard style={styles.page}>
      <WebView {...props} notLoaded={drawFailure} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
