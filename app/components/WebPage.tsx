import { WebView, type WebViewProps } from '@/platform/web';
import { NotLoaded } from './lists';

const failed = { isFetching: false, isError: true, isPaused: false, notLoaded: 'page_not_loaded' } as const;

/** A page of the web, and a way on when it does not load. */
export const WebPage = (props: Omit<WebViewProps, 'notLoaded'>) => (
  <WebView {...props} notLoaded={(retry) => <NotLoaded request={{ ...failed, retry }} />} />
);
