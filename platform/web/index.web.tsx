import { type SyntheticEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

export type { WebViewProps } from './types';

// The address of a page from elsewhere is the browser's secret.
function addressOf(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

export function WebView({ uri, html, isStill, title, onAddress, loader, style }: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);

  function loaded({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) {
    const address = addressOf(currentTarget);
    if (address === 'about:blank' && uri) return;
    setIsLoading(false);
    if (address) onAddress?.(address);
  }

  return (
    <View style={[styles.frame, style]}>
      <iframe
        title={title}
        // A page given as text must not reach the app's storage.
        {...(html === undefined
          ? { src: uri }
          : { srcDoc: html, sandbox: isStill ? '' : 'allow-scripts allow-forms allow-popups' })}
        onLoad={loaded}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
      {isLoading && loader && <View style={StyleSheet.absoluteFill}>{loader}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
