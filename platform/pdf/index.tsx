import { useEffect, useState } from 'react';
import { View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { downloadDocument } from '@/platform/files';
import type { PdfViewProps } from './types';

/** Downloads a PDF and shows it. Android can render only local files. */
export function PdfView({ uri, title, loader, fallback, style }: PdfViewProps) {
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

  function renderContent() {
    if (failed) return fallback;
    if (file?.uri !== uri) return loader;
    return <PdfRendererView source={file.path} style={{ flex: 1 }} onError={() => setFailed(true)} />;
  }

  return (
    <View accessibilityLabel={title} style={[{ flex: 1 }, style]}>
      {renderContent()}
    </View>
  );
}
