import { type SyntheticEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

export type { WebViewProps } from './types';

// Returns the URL of the page in the frame, or undefined for other origins, whose URLs the browser hides.
function readFrameUrl(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

// Otherwise browsers that darken websites would show a dark page inside the light app.
const LIGHT_ONLY = '<meta name="color-scheme" content="only light">';

export function WebView({ uri, html, disableScripts, title, onUrlChange, loader, style }: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);

  function onFrameLoad({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) {
    const url = readFrameUrl(currentTarget);
    if (url === 'about:blank' && uri) return;
    setIsLoading(false);
    if (url) onUrlChange?.(url);
  }

  return (
    <View style={[styles.frame, style]}>
      <iframe
        title={title}
        // Put a page from `html` into a sandbox, so that it can't access the app's storage.
        {...(html === undefined
          ? { src: uri }
          : {
              srcDoc: html + LIGHT_ONLY,
              sandbox: disableScripts ? '' : 'allow-scripts allow-forms allow-popups',
            })}
        onLoad={onFrameLoad}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
      {isLoading && loader && <View style={[StyleSheet.absoluteFill, styles.loader]}>{loader}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // The page can be used before its last image has loaded.
  loader: { pointerEvents: 'none' },
});
