import { type BarcodeType, CameraView, scanFromURLAsync } from 'expo-camera';
import type { CodeScannerProps } from './types';

export type { CodeFrame, CodeScannerProps, ScannedCode } from './types';

const types: BarcodeType[] = ['qr', 'ean13'];

/** The texts of the codes in a picture. */
export const readCodes = async (path: string): Promise<string[]> =>
  (await scanFromURLAsync(path, types)).map(({ data }) => data);

export const CodeScanner = ({ active, onCodes, style }: CodeScannerProps) => (
  <CameraView
    active={active}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: types }}
    onBarcodeScanned={({ data, bounds }) =>
      onCodes([{ text: data, frame: { ...bounds.origin, ...bounds.size } }])
    }
    style={style}
  />
);
