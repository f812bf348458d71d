import { useRef } from 'react';
import type { ScannedCode } from '@/platform/scanner';

const MIN_INTERVAL = 5000;

/**
 * Reports a scanned QR code at most every five seconds, because a code stays in view for a while. Also
 * ignores the first five seconds, so that the user can aim.
 */
export function useQrCodeScanner({ onReadBarcode }: { onReadBarcode: (text: string) => void }) {
  const recognizedAt = useRef<number>(null);
  recognizedAt.current ??= Date.now();

  const codeScanner = ([code]: ScannedCode[]) => {
    const now = Date.now();
    if (!code?.text || now - Number(recognizedAt.current) < MIN_INTERVAL) return;
    recognizedAt.current = now;
    onReadBarcode(code.text);
  };
  return { codeScanner };
}
