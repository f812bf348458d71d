import { View } from 'react-native';
import type { PdfViewProps } from './types';

export const PdfView = ({ uri, title, style }: PdfViewProps) => (
  <View style={[{ flex: 1 }, style]}>
    <iframe src={uri} title={title} style={{ border: 0, width: '100%', height: '100%' }} />
  </View>
);
