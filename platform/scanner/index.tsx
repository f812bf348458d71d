import { type BarcodeType, CameraView, scanFromURLAsync } from 'expo-camera';
import type { CodeScannerProps } from './types';

export type { CodeFrame, CodeScannerProps, ScannedCode } from './types';

const types: BarcodeType[] = ['qr', 'ean13'];

/** The texts of the codes in a picture. */
export const readCodes = async (path: string): Promise<string[]> =>
  (await scanFromURLAsync(path, types)).map(({ data }) => data);

// The library's own `active` is for iOS: here the camera is on for as long as its view stands.
export const CodeScanner = ({ active, onCodes, style }: CodeScannerProps) =>
  active && (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: types }}
      onBarcodeScanned={({ data, bounds }) =>
        onCodes([{ text: data, frame: { ...bounds.origin, ...bounds.size } }])
      }
      style={style}
    />
  );
