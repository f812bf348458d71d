import { useRef } from 'react';
import type { ScannedCode } from '@/platform/scanner';

const PAUSE = 5000;

/** A code stays in view for a while. It counts once, and not before the user has had the time to aim. */
export function useQrCodeScanner({ onReadBarcode }: { onReadBarcode: (text: string) => void }) {
  const recognizedAt = useRef<number>(null);
  recognizedAt.current ??= Date.now();

  const codeScanner = ([code]: ScannedCode[]) => {
    const now = Date.now();
    if (!code?.text || now - Number(recognizedAt.current) < PAUSE) return;
    recognizedAt.current = now;
    onReadBarcode(code.text);
  };
  return { codeScanner };
}
