import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

// By itself the library fetches this file from a foreign server.
prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(wasm).uri } });

export const detector = new BarcodeDetector({ formats: ['qr_code', 'ean_13'] });
