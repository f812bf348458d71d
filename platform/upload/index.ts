import { randomUUID } from 'expo-crypto';
import { File, type UploadTask } from 'expo-file-system';
import type { Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const running = new Map<string, UploadTask>();

export const uploads: Uploads = {
  start({ url, path, headers }, listener) {
    const id = randomUUID();
    const task = new File(path).createUploadTask(url, {
      httpMethod: 'PUT',
      headers,
      sessionType: 'background',
      onProgress: ({ bytesSent, totalBytes }) =>
        listener({ type: 'progress', percent: totalBytes > 0 ? (bytesSent / totalBytes) * 100 : 0 }),
    });
    running.set(id, task);
    task
      .uploadAsync()
      .then(({ status }) => {
        if (status < 200 || status > 299) throw new Error(`Upload failed with status code ${status}`);
        listener({ type: 'completed', status });
      })
      .catch((error: Error) => listener(running.has(id) ? { type: 'error', error } : { type: 'cancelled' }))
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
