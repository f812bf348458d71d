import { appConfig } from '@/app/core/config';
import { defaultHeaders } from '@/app/core/request';
import { appStore, useAppSelector } from '@/app/core/store';
import { getFileInfo, getUploadObjectSignedUrl, refuseFile, type SignedUrlOptions } from '@/app/core/upload';
import { strings } from '@/app/texts';
import { doAgain } from '@/platform/network';
import { type UploadNotification, uploads } from '@/platform/upload';
import { toast } from '@/ui-kit';
import { addBackgroundUpload, removeBackgroundUpload, updateBackgroundUploadProgress } from './general';

interface Chosen {
  path: string;
  folder: SignedUrlOptions['folder'];
  /** By default the type that the path's ending stands for. */
  mimeType?: string;
  /** Whether a failure still matters. */
  isWanted?: () => boolean;
}

// Files whose address is still being asked for. Without an entry in the store they would be sent
// twice, and could not be cancelled.
const asked = new Map<string, object>();

const uploadOf = (path: string) => appStore.getState().general.backgroundUploads[path];
const currentUser = () => appStore.getState().auth.user?.user_id;

const notification = (): UploadNotification => ({
  enabled: true,
  onProgressTitle: strings('uploading_video'),
  onProgressMessage: strings('uploading_progress'),
  onCompleteTitle: strings('uploading_finish'),
  onErrorTitle: strings('uploading_error_title'),
  onErrorMessage: strings('uploading_error_message'),
  onCancelledTitle: strings('uploading_cancel_title'),
  onCancelledMessage: strings('uploading_cancel_message'),
});

/** Never ends when the upload is cancelled meanwhile. */
const askForAddress = (path: string, variables: SignedUrlOptions) =>
  new Promise<{ url: string; file_name: string }>((resolve, reject) => {
    const order = {};
    asked.set(path, order);
    const isWanted = () => asked.get(path) === order;
    const fail = (error: unknown) => {
      if (!isWanted()) return;
      asked.delete(path);
      reject(error);
    };
    doAgain(() =>
      getUploadObjectSignedUrl(appConfig.uri, appConfig.tokens.auth.current, variables, defaultHeaders()),
    ).then((signed) => {
      if (!signed) fail(new Error('No address for the upload'));
      else if (isWanted()) resolve(signed);
    }, fail);
  });

/** Never ends when it is cancelled. */
const send = (url: string, path: string, contentType: string) =>
  new Promise<void>((resolve, reject) => {
    const { dispatch } = appStore;
    const options = { url, path: path.replace('file://', ''), contentType, notification: notification() };
    const uploadId = uploads.start(options, (event) => {
      // A late event must not touch the upload that has taken this one's place.
      const isCurrent = uploadOf(path)?.uploadId === uploadId;
      const hasFailed = event.type === 'error' || event.type === 'cancelled';
      const progress = event.type === 'progress' ? event.percent / 100 : 1;
      if (isCurrent && hasFailed) dispatch(removeBackgroundUpload({ fileUrl: path }));
      else if (isCurrent) dispatch(updateBackgroundUploadProgress({ fileUrl: path, progress }));
      if (event.type === 'completed') resolve();
      if (event.type === 'error') reject(event.error);
    });
    dispatch(addBackgroundUpload({ fileUrl: path, uploadId }));
  });

/**
 * Sends a file to the store and gives the name that it is kept under there; the screen that asked
 * may close meanwhile. Gives nothing for a file of a kind that is not taken, and for one that is on
 * its way or was sent already: `cancelBackgroundUpload` frees it for another time.
 */
export async function backgroundUpload({
  path,
  folder,
  mimeType,
  isWanted = () => true,
}: Chosen): Promise<string | undefined> {
  if (asked.has(path) || uploadOf(path)) return undefined;
  const kind = getFileInfo(path, mimeType);
  if (!kind) {
    refuseFile();
    return undefined;
  }
  const user = currentUser();
  const tell = (error: unknown) => {
    if (currentUser() === user && isWanted()) toast({ type: 'error', body: strings('upload_error') });
    throw error;
  };
  const variables = { folder, file_type: kind.graphqlType, file_extension: kind.extension };
  const { url, file_name } = await askForAddress(path, variables).catch(tell);
  const sending = send(url, path, kind.contentType);
  asked.delete(path);
  await sending.catch((error) => {
    if (uploads.notifies()) throw error;
    tell(error);
  });
  return file_name;
}

/** Works for an upload that has ended too: its file can be sent again after that. */
export async function cancelBackgroundUpload(path: string) {
  asked.delete(path);
  const id = uploadOf(path)?.uploadId;
  const isCancelled = id !== undefined && (await uploads.cancel(id));
  if (isCancelled && uploadOf(path)?.uploadId === id) {
    appStore.dispatch(removeBackgroundUpload({ fileUrl: path }));
  }
}

export function useBackgroundUpload() {
  const running = useAppSelector((state) => state.general.backgroundUploads);
  const backgroundProgress = (path: string) => running[path]?.progress ?? 0;
  return { backgroundUpload, backgroundProgress, cancelBackgroundUpload };
}
