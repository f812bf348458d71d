import { uuid } from '@/platform/crypto';
import { blobOf } from '@/platform/files/fileAddress';
import { retry } from '@/platform/network';
import type { Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const running = new Map<string, XMLHttpRequest>();

/** `fetch` tells no progress of what it sends. */
export const uploads: Uploads = {
  notifies: () => false,
  start({ getUrl, path, contentType }, listener) {
    const id = uuid();
    const request = new XMLHttpRequest();
    running.set(id, request);
    const fail = (message: string) => listener({ type: 'error', error: new Error(message) });

    request.upload.onprogress = ({ loaded, total }) =>
      listener({ type: 'progress', percent: total ? (loaded / total) * 100 : 0 });
    request.onload = () =>
      request.status >= 200 && request.status < 300
        ? listener({ type: 'completed', status: request.status })
        : fail(`Upload failed with status code ${request.status}`);
    request.onerror = () => fail('Upload failed');
    request.onabort = () => listener({ type: 'cancelled' });
    request.onloadend = () => running.delete(id);

    retry(() => Promise.all([getUrl(), blobOf(path)])).then(
      ([url, file]) => {
        if (!running.has(id)) return listener({ type: 'cancelled' });
        request.open('PUT', url);
        request.setRequestHeader('Content-Type', contentType);
        request.send(file);
      },
      (error: Error) => {
        running.delete(id);
        listener({ type: 'error', error });
      },
    );
    return id;
  },
  async cancel(id) {
    const request = running.get(id);
    running.delete(id);
    request?.abort();
    return true;
  },
};
