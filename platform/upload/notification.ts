import { requireOptionalNativeModule } from 'expo';
import type { UploadEvent, UploadNotification } from './types';

interface NativeNotification {
  show(id: string, title: string, message: string, percent: number): void;
  clear(id: string): void;
  isAllowed(): boolean;
  startService(title: string): void;
  stopService(): void;
}

const native = requireOptionalNativeModule<NativeNotification>('TarvikUploadNotification');
export const areNotificationsAllowed = () => native?.isAllowed() ?? false;
/** Lets uploads continue after the user has left the app, until `stopUploadService` is called. */
export const startUploadService = (title: string) => native?.startService(title);
export const stopUploadService = () => native?.stopService();
const NO_PROGRESS = -1;
// Minimum time between progress updates in milliseconds. Android drops updates after about five per second,
// and the dropped one could be the notification that the upload has failed.
const MIN_INTERVAL = 1000;
let progressShownAt = 0;

export function updateUploadNotification(
  id: string,
  texts: UploadNotification | undefined,
  event: UploadEvent,
) {
  if (!native || !texts) return;
  if (event.type === 'progress') {
    if (Date.now() - progressShownAt < MIN_INTERVAL) return;
    progressShownAt = Date.now();
    native.show(id, texts.onProgressTitle, texts.onProgressMessage, Math.round(event.percent));
  } else if (event.type === 'completed') native.clear(id);
  else if (event.type === 'error') native.show(id, texts.onErrorTitle, texts.onErrorMessage, NO_PROGRESS);
  else native.show(id, texts.onCancelledTitle, texts.onCancelledMessage, NO_PROGRESS);
}
