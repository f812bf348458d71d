import { requireOptionalNativeModule } from 'expo';
import type { UploadEvent, UploadNotification } from './types';

interface NativeNotification {
  show(id: string, title: string, message: string, percent: number): void;
  clear(id: string): void;
}

const native = requireOptionalNativeModule<NativeNotification>('TarvikUploadNotification');
const ENDED = -1;

export function notify(id: string, texts: UploadNotification | undefined, event: UploadEvent) {
  if (!native || !texts?.enabled) return;
  if (event.type === 'progress') {
    native.show(id, texts.onProgressTitle, texts.onProgressMessage, Math.round(event.percent));
  } else if (event.type === 'completed') native.clear(id);
  else if (event.type === 'error') native.show(id, texts.onErrorTitle, texts.onErrorMessage, ENDED);
  else native.show(id, texts.onCancelledTitle, texts.onCancelledMessage, ENDED);
}
