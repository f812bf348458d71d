import { randomUUID } from 'expo-crypto';
import { File, type UploadTask } from 'expo-file-system';
import { fileUri } from '@/platform/files/fileUri';
import { doAgain } from '@/platform/network';
import { canNotify, notify } from './notification';
import type { UploadEvent, Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const running = new Map<string, UploadTask | undefined>();

export const uploads: Uploads = {
  notifies: canNotify,
  start({ getUrl, path, contentType, notification }, listener) {
    const id = randomUUID();
    const report = (event: UploadEvent) => {
      notify(id, notification, event);
      listener(event);
    };
    const send = async () => {
      const url = await getUrl();
      if (!running.has(id)) throw new Error('Upload cancelled');
      const task = new File(fileUri(path)).createUploadTask(url, {
        httpMethod: 'PUT',
        headers: { 'Content-Type': contentType },
        onProgress: ({ bytesSent, totalBytes }) =>
          report({ type: 'progress', percent: totalBytes > 0 ? (bytesSent / totalBytes) * 100 : 0 }),
      });
      running.set(id, task);
      const { status } = await task.uploadAsync();
      if (status < 200 || status > 299) throw new Error(`Upload failed with status code ${status}`);
      return status;
    };
    running.set(id, undefined);
    doAgain(send, 1)
      .then(
        (status) => report({ type: 'completed', status }),
        (error: Error) => report(running.has(id) ? { type: 'error', error } : { type: 'cancelled' }),
      )
      .finally(() => running.delete(id));
    return id;
  },
  async cancel(id) {
    const task = running.get(id);
    running.delete(id);
    task?.cancel();
    return true;
  },
};
