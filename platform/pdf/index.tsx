import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { downloadDocument } from '@/platform/files';
import type { PdfViewProps } from './types';

export type { PdfViewProps } from './types';

/** Android's own renderer draws files only. */
export function PdfView({ uri, title, fallback, style }: PdfViewProps) {
  const [file, setFile] = useState<{ uri: string; path: string }>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    setFailed(false);
    downloadDocument(uri).then(
      (path) => isCurrent && setFile({ uri, path }),
      () => isCurrent && setFailed(true),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  function drawContent() {
    if (failed) return fallback;
    if (file?.uri !== uri) return <ActivityIndicator style={{ flex: 1 }} />;
    return <PdfRendererView source={file.path} style={{ flex: 1 }} onError={() => setFailed(true)} />;
  }

  return (
    <View accessibilityLabel={title} style={[{ flex: 1 }, style]}>
      {drawContent()}
    </View>
  );
}
