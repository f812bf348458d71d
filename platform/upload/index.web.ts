import { uuid } from '@/platform/crypto';
import { fetchBlob } from '@/platform/files/blobUrl';
import { retry } from '@/platform/network';
import type { Uploads } from './types';

export type { UploadEvent, UploadNotification, UploadOptions } from './types';

const runningUploads = new Map<string, XMLHttpRequest>();

/** Uploads files with `XMLHttpRequest`, because `fetch` doesn't report the progress of an upload. */
export const uploads: Uploads = {
  notifies: () => false,
  start({ getUrl, path, contentType }, listener) {
    const id = uuid();
    const request = new XMLHttpRequest();
    runningUploads.set(id, request);
    const fail = (message: string) => listener({ type: 'error', error: new Error(message) });

    request.upload.onprogress = ({ loaded, total }) =>
      listener({ type: 'progress', percent: total ? (loaded / total) * 100 : 0 });
    request.onload = () =>
      request.status >= 200 && request.status < 300
        ? listener({ type: 'completed', status: request.status })
        : fail(`Upload failed with status code ${request.status}`);
    request.onerror = () => fail('Upload failed');
    request.onabort = () => listener({ type: 'cancelled' });
    request.onloadend = () => runningUploads.delete(id);

    retry(() => Promise.all([getUrl(), fetchBlob(path)])).then(
      ([url, file]) => {
        if (!runningUploads.has(id)) return listener({ type: 'cancelled' });
        request.open('PUT', url);
        request.setRequestHeader('Content-Type', contentType);
        request.send(file);
      },
      (error: Error) => {
        runningUploads.delete(id);
        listener({ type: 'error', error });
      },
    );
    return id;
  },
  cancel(id) {
    const request = runningUploads.get(id);
    runningUploads.delete(id);
    request?.abort();
  },
};
