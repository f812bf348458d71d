import { type BarcodeType, CameraView, scanFromURLAsync } from 'expo-camera';
import type { CodeScannerProps } from './types';

export type { ScannedCode } from './types';

const types: BarcodeType[] = ['qr', 'ean13'];

/** Returns the texts of all QR and EAN-13 codes in an image. */
export const readCodesFromImage = async (path: string): Promise<string[]> =>
  (await scanFromURLAsync(path, types)).map(({ data }) => data);

// Unmounts `CameraView` to turn off the camera: its own `active` prop works only on iOS.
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
