import { randomUUID } from 'expo-crypto';
import { File, type UploadTask } from 'expo-file-system';
import { toFileUri } from '@/platform/files/fileUri';
import { retry } from '@/platform/network';
import {
  areNotificationsAllowed,
  startUploadService,
  stopUploadService,
  updateUploadNotification,
} from './notification';
import type { UploadEvent, Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const runningUploads = new Map<string, () => void>();
// How many files are being sent or wait for their turn, not for the user's return.
let sendingCount = 0;
let lastPhoto: Promise<unknown> = Promise.resolve();

/**
 * Sends photos one after another. `expo-file-system` waits 60 seconds for the response after it has handed
 * the file over to Android. On a slow connection, Android needs longer to send several photos at once.
 */
function sendInTurn<Result>(contentType: string, sendNow: () => Promise<Result>): Promise<Result> {
  if (!contentType.startsWith('image/')) return sendNow();
  const photo = lastPhoto.then(sendNow);
  lastPhoto = photo.catch(() => undefined);
  return photo;
}

export const uploads: Uploads = {
  notifies: areNotificationsAllowed,
  start({ getUrl, path, contentType, notification }, listener) {
    const id = randomUUID();
    let task: UploadTask | undefined;
    const report = (event: UploadEvent) => {
      if (!runningUploads.has(id)) return;
      if (event.type !== 'progress') runningUploads.delete(id);
      // Each file has one notification, so that a later attempt replaces the message about a failed one.
      updateUploadNotification(path, notification, event);
      listener(event);
    };
    const sendNow = async () => {
      const url = runningUploads.has(id) && (await getUrl());
      if (!url || !runningUploads.has(id)) throw new Error('Upload cancelled');
      task = new File(toFileUri(path)).createUploadTask(url, {
        httpMethod: 'PUT',
        headers: { 'Content-Type': contentType },
        onProgress: ({ bytesSent, totalBytes }) =>
          report({ type: 'progress', percent: totalBytes > 0 ? (bytesSent / totalBytes) * 100 : 0 }),
      });
      const { status } = await task.uploadAsync();
      if (status < 200 || status > 299) throw new Error(`Upload failed with status code ${status}`);
      return status;
    };
    const send = async () => {
      if (!runningUploads.has(id)) throw new Error('Upload cancelled');
      sendingCount++;
      startUploadService(notification?.onProgressTitle ?? '');
      return sendInTurn(contentType, sendNow).finally(() => {
        sendingCount--;
        if (!sendingCount) stopUploadService();
      });
    };
    runningUploads.set(id, () => {
      report({ type: 'cancelled' });
      task?.cancel();
    });
    retry(send, 1).then(
      (status) => report({ type: 'completed', status }),
      (error: Error) => report({ type: 'error', error }),
    );
    return id;
  },
  cancel: (id) => runningUploads.get(id)?.(),
};
