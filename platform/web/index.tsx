import { requireNativeView } from 'expo';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { mayWebPageOpenUrlOutside } from '@/platform/linking/allowedUrls';
import type { WebViewProps } from './types';

export type { WebViewProps } from './types';

// Denies web pages access to the camera and the microphone. By default, the library lets every page use them
// if the app has the permission. Also keeps the page when it opens another app and the phone is slow. Render
// this view next to the web view.
const DeviceGuard = requireNativeView('TarvikDeviceGuard');

// Returns the URL that an `intent:` URL contains. Chrome reads such URLs, but `Linking` can't.
const readIntentUrl = (url: string) =>
  url
    .replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+);.*$/i, '$2:$1')
    .replace(/^intent:(\w.*?)#Intent;.*$/i, '$1');

function shouldLoadInside(url: string, { canOpenOtherApps, shouldOpenInside = () => true }: WebViewProps) {
  if (/^(https?|about|data|blob):/i.test(url) && shouldOpenInside(url)) return true;
  const outsideUrl = canOpenOtherApps ? readIntentUrl(url) : url;
  if (mayWebPageOpenUrlOutside(outsideUrl, canOpenOtherApps))
    Linking.openURL(outsideUrl).catch(() => undefined);
  return false;
}

let openPrivatePages = 0;

// Returns whether a private page should clear all cookies first. False if another private page is still open:
// all pages share their cookies, so clearing them would end the other page's session.
function useStartWithoutCookies(isPrivate: boolean) {
  const [startsWithoutCookies] = useState(() => isPrivate && !openPrivatePages);
  useEffect(() => {
    if (!isPrivate) return undefined;
    openPrivatePages += 1;
    return () => {
      openPrivatePages -= 1;
    };
  }, [isPrivate]);
  return startsWithoutCookies;
}

interface PageProps extends WebViewProps {
  onFailure: () => void;
}

function Page(props: PageProps) {
  const { uri, html, disableScripts, isPrivate = false, onUrlChange, onPageLost, onFailure, loader } = props;
  const [isLoading, setIsLoading] = useState(true);
  // Whether any page has started to load. Without a page, the user can't have done anything yet, so a failure
  // doesn't call `onPageLost`.
  const hasStarted = useRef(false);

  function fail() {
    if (hasStarted.current) onPageLost?.();
    onFailure();
  }

  return (
    <>
      <DeviceGuard />
      <NativeWebView
        source={html === undefined ? { uri: uri ?? 'about:blank' } : { html, baseUrl: 'about:blank' }}
        incognito={useStartWithoutCookies(isPrivate)}
        javaScriptEnabled={!disableScripts}
        geolocationEnabled={false}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => shouldLoadInside(url, props)}
        onNavigationStateChange={({ url }) => onUrlChange?.(url)}
        onLoadStart={() => {
          hasStarted.current = true;
        }}
        onLoadEnd={() => setIsLoading(false)}
        onError={fail}
        // Android may end the page's process while the app is in the background. The page is then blank.
        onRenderProcessGone={fail}
        allowFileAccess={false}
        setSupportMultipleWindows={false}
        nestedScrollEnabled
      />
      {isLoading && loader && <View style={[StyleSheet.absoluteFill, styles.loader]}>{loader}</View>}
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

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // The page can be used before its last image has loaded.
  loader: { pointerEvents: 'none' },
});
