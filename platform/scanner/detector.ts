import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';

// Load the WebAssembly file from the app's own server. By default, the library uses a third-party server.
prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(wasm).uri } });

export const barcodeDetector = new BarcodeDetector({ formats: ['qr_code', 'ean_13'] });
