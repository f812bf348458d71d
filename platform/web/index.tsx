import { requireNativeView } from 'expo';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openAddress } from '@/platform/linking';
import { isAllowedToPages } from '@/platform/linking/allowed';
import type { WebViewProps } from './types';

export type { WebViewProps } from './types';

// The library lets every page use the camera and the microphone that the app may use. Beside a page,
// this keeps it from them.
const DeviceGuard = requireNativeView('TarvikDeviceGuard');

function isShownInside(url: string, isInside: WebViewProps['isInside'] = () => true) {
  if (/^(https?|about|data|blob):/i.test(url) && isInside(url)) return true;
  if (isAllowedToPages(url)) openAddress(url).catch(() => undefined);
  return false;
}

let privatePages = 0;

// All pages have their cookies in one place, and a new page that empties it would end the visit of
// another one that is still open.
function useStartsEmpty(isPrivate: boolean) {
  const [startsEmpty] = useState(() => isPrivate && !privatePages);
  useEffect(() => {
    if (!isPrivate) return undefined;
    privatePages += 1;
    return () => {
      privatePages -= 1;
    };
  }, [isPrivate]);
  return startsEmpty;
}

interface PageProps extends WebViewProps {
  onFailure: () => void;
}

function Page(props: PageProps) {
  const { uri, html, isStill, isPrivate = false, isInside, onAddress, onLost, onFailure, loader } = props;
  const [isLoading, setIsLoading] = useState(true);
  // A page starts once its answer has come: one that cannot be reached fails without that.
  const hasStarted = useRef(false);

  function fail() {
    if (hasStarted.current) onLost?.();
    onFailure();
  }

  return (
    <>
      <DeviceGuard />
      <NativeWebView
        source={html === undefined ? { uri: uri ?? 'about:blank' } : { html, baseUrl: 'about:blank' }}
        incognito={useStartsEmpty(isPrivate)}
        javaScriptEnabled={!isStill}
        geolocationEnabled={false}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => isShownInside(url, isInside)}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onLoadStart={() => {
          hasStarted.current = true;
        }}
        onLoadEnd={() => setIsLoading(false)}
        onError={fail}
        // Android takes the memory of a page back while another app is in front, and leaves it blank.
        onRenderProcessGone={fail}
        allowFileAccess={false}
        setSupportMultipleWindows={false}
        nestedScrollEnabled
      />
      {isLoading && loader && <View style={StyleSheet.absoluteFill}>{loader}</View>}
    </>
  );
}

export function WebView(props: WebViewProps) {
  const { title, notLoaded, style } = props;
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={[styles.frame, style]} accessibilityLabel={title}>
      {hasFailed ? (
        notLoaded?.(() => setHasFailed(false))
      ) : (
        <Page {...props} onFailure={() => setHasFailed(true)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
