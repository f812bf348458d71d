import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeFrame {
  x: number;
  y: number;
  width: number;
  height: number;
}
/** `frame` is the position of the code in the camera view. */
export interface ScannedCode {
  text: string;
  frame: CodeFrame;
}

export interface CodeScannerProps {
  active: boolean;
  /** Called with the QR and EAN-13 codes each time the back camera detects any. */
  onCodes: (codes: ScannedCode[]) => void;
  style?: StyleProp<ViewStyle>;
}
