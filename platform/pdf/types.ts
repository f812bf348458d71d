import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = { uri: string; title: string; style?: StyleProp<ViewStyle> };
