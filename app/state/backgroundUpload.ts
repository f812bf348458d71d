import { appConfig } from '@/app/core/config';
import { defaultHeaders } from '@/app/core/request';
import { SessionChangedError } from '@/app/core/session';
import { appStore, useAppSelector } from '@/app/core/store';
import { getFileInfo, getUploadObjectSignedUrl, refuseFile, type SignedUrlOptions } from '@/app/core/upload';
import { strings } from '@/app/texts';
import { type UploadNotification, type UploadOptions, uploads } from '@/platform/upload';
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

/** Never ends when it is cancelled. */
const send = (getUrl: UploadOptions['getUrl'], path: string, contentType: string) =>
  new Promise<void>((resolve, reject) => {
    const { dispatch } = appStore;
    const options = { getUrl, path: path.replace('file://', ''), contentType, notification: notification() };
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
  if (uploadOf(path)) return undefined;
  const kind = getFileInfo(path, mimeType);
  if (!kind) {
    refuseFile();
    return undefined;
  }
  const user = currentUser();
  const variables = { folder, file_type: kind.graphqlType, file_extension: kind.extension };
  let name: string | undefined;
  const getUrl = async () => {
    if (currentUser() !== user) throw new SessionChangedError('The login has changed');
    const { uri, tokens } = appConfig;
    const signed = await getUploadObjectSignedUrl(uri, tokens.auth.current, variables, defaultHeaders());
    if (!signed) throw new Error('No address for the upload');
    name = signed.file_name;
    return signed.url;
  };
  await send(getUrl, path, kind.contentType).catch((error) => {
    if (!uploads.notifies() && currentUser() === user && isWanted()) {
      toast({ type: 'error', body: strings('upload_error') });
    }
    throw error;
  });
  return name;
}

/** Works for an upload that has ended too: its file can be sent again after that. */
export async function cancelBackgroundUpload(path: string) {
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
