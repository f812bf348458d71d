import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openAddress } from '@/platform/linking';
import type { WebViewProps } from './types';

export type { WebViewProps } from './types';

// A page may lead to the phone or the mail program, but only by an address that the
// app itself would open.
function isShownInside(url: string) {
  if (/^(https?|about|data|blob):/i.test(url)) return true;
  openAddress(url).catch(() => undefined);
  return false;
}

export function WebView({
  uri,
  html,
  isStill,
  title,
  onAddress,
  onLoad,
  onError,
  loader,
  style,
}: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[styles.frame, style]} accessibilityLabel={title}>
      <NativeWebView
        source={html === undefined ? { uri: uri ?? 'about:blank' } : { html, baseUrl: 'about:blank' }}
        javaScriptEnabled={!isStill}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => isShownInside(url)}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onLoadEnd={() => {
          setIsLoading(false);
          onLoad?.();
        }}
        onError={onError}
        allowFileAccess={false}
        setSupportMultipleWindows={false}
        nestedScrollEnabled
      />
      {isLoading && loader && <View style={StyleSheet.absoluteFill}>{loader}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
