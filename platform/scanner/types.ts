import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeFrame {
  x: number;
  y: number;
  width: number;
  height: number;
}
/** `frame`: where the code is in the camera view. */
export interface ScannedCode {
  text: string;
  frame: CodeFrame;
}

export interface CodeScannerProps {
  active: boolean;
  /** Every batch of QR and EAN-13 codes that the back camera sees. */
  onCodes: (codes: ScannedCode[]) => void;
  style?: StyleProp<ViewStyle>;
}
