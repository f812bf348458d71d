import { requireOptionalNativeModule } from 'expo';
import type { UploadEvent, UploadNotification } from './types';

interface NativeNotification {
  show(id: string, title: string, message: string, percent: number): void;
  clear(id: string): void;
  isAllowed(): boolean;
}

const native = requireOptionalNativeModule<NativeNotification>('TarvikUploadNotification');
export const canNotify = () => native?.isAllowed() ?? false;
const ENDED = -1;
// Android drops what an app shows more than about five times a second, and with it the
// news that the upload has failed.
const PAUSE = 1000;
let progressShownAt = 0;

export function notify(id: string, texts: UploadNotification | undefined, event: UploadEvent) {
  if (!native || !texts?.enabled) return;
  if (event.type === 'progress') {
    if (Date.now() - progressShownAt < PAUSE) return;
    progressShownAt = Date.now();
    native.show(id, texts.onProgressTitle, texts.onProgressMessage, Math.round(event.percent));
  } else if (event.type === 'completed') native.clear(id);
  else if (event.type === 'error') native.show(id, texts.onErrorTitle, texts.onErrorMessage, ENDED);
  else native.show(id, texts.onCancelledTitle, texts.onCancelledMessage, ENDED);
}
