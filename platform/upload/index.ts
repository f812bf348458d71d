import { randomUUID } from 'expo-crypto';
import { File, type UploadTask } from 'expo-file-system';
import { fileUri } from '@/platform/files/fileUri';
import { retry } from '@/platform/network';
import { canNotify, notify } from './notification';
import type { UploadEvent, Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const running = new Map<string, () => void>();

export const uploads: Uploads = {
  notifies: canNotify,
  start({ getUrl, path, contentType, notification }, listener) {
    const id = randomUUID();
    let task: UploadTask | undefined;
    const report = (event: UploadEvent) => {
      if (!running.has(id)) return;
      if (event.type !== 'progress') running.delete(id);
      notify(id, notification, event);
      listener(event);
    };
    const send = async () => {
      const url = running.has(id) && (await getUrl());
      if (!url || !running.has(id)) throw new Error('Upload cancelled');
      task = new File(fileUri(path)).createUploadTask(url, {
        httpMethod: 'PUT',
        headers: { 'Content-Type': contentType },
        onProgress: ({ bytesSent, totalBytes }) =>
          report({ type: 'progress', percent: totalBytes > 0 ? (bytesSent / totalBytes) * 100 : 0 }),
      });
      const { status } = await task.uploadAsync();
      if (status < 200 || status > 299) throw new Error(`Upload failed with status code ${status}`);
      return status;
    };
    running.set(id, () => {
      report({ type: 'cancelled' });
      task?.cancel();
    });
    retry(send, 1).then(
      (status) => report({ type: 'completed', status }),
      (error: Error) => report({ type: 'error', error }),
    );
    return id;
  },
  async cancel(id) {
    running.get(id)?.();
    return true;
  },
};
