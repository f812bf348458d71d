import { appConfig } from '@/app/core/config';
import { defaultHeaders } from '@/app/core/request';
import { rejectIfSessionChanged, SessionChangedError } from '@/app/core/session';
import { appStore, useAppSelector } from '@/app/core/store';
import {
  getFileInfo,
  getUploadObjectSignedUrl,
  type SignedUrlOptions,
  showUnsupportedFileToast,
} from '@/app/core/upload';
import { strings } from '@/app/texts';
import { type UploadNotification, type UploadOptions, uploads } from '@/platform/upload';
import { toast } from '@/ui-kit';
import { addBackgroundUpload, removeBackgroundUpload, updateBackgroundUploadProgress } from './general';

interface FileToUpload {
  path: string;
  folder: SignedUrlOptions['folder'];
  /** Defaults to the type of the file extension. */
  mimeType?: string;
  /**
   * Returns whether the file is still needed. If it is, and the session ends before the file is sent, the upload
   * starts again when the same user signs in. Without this function, the upload fails then.
   */
  isWanted?: () => boolean;
}

const getUploadState = (path: string) => appStore.getState().general.backgroundUploads[path];
// When a session ends, the token is deleted first, and the user a moment later.
const isSignedIn = (userId?: number) =>
  Boolean(appConfig.tokens.auth.current) && appStore.getState().auth.user?.user_id === userId;

/** Resolves when this user is signed in. */
export const waitUntilSignedIn = (userId?: number) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!isSignedIn(userId)) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = appStore.subscribe(check);
    check();
  });

const notification = (): UploadNotification => ({
  onProgressTitle: strings('uploading_video'),
  onProgressMessage: strings('uploading_progress'),
  onErrorTitle: strings('uploading_error_title'),
  onErrorMessage: strings('uploading_error_message'),
  onCancelledTitle: strings('uploading_cancel_title'),
  onCancelledMessage: strings('uploading_cancel_message'),
});

/** Uploads the file. The promise never settles if the upload is cancelled. */
const send = (getUrl: UploadOptions['getUrl'], path: string, contentType: string) =>
  new Promise<void>((resolve, reject) => {
    const { dispatch } = appStore;
    const options = { getUrl, path: path.replace('file://', ''), contentType, notification: notification() };
    const uploadId = uploads.start(options, (event) => {
      // A late event of a cancelled upload must not change a newer upload of the same file.
      const isCurrent = getUploadState(path)?.uploadId === uploadId;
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
 * Uploads a file and returns its name on the server. The upload continues if the calling screen closes.
 * Returns undefined if the file type isn't supported, or if the file is being uploaded or was already
 * uploaded. Call `cancelBackgroundUpload` to allow another upload of the same file.
 */
export async function backgroundUpload(file: FileToUpload): Promise<string | undefined> {
  const { path, folder, mimeType, isWanted } = file;
  if (getUploadState(path)) return undefined;
  const fileType = getFileInfo(path, mimeType);
  if (!fileType) {
    showUnsupportedFileToast();
    return undefined;
  }
  // The last user who signed in, because the session may have ended while the photo was being resized.
  const user = appStore.getState().newListing.userId;
  const variables = { folder, file_type: fileType.graphqlType, file_extension: fileType.extension };
  let name: string | undefined;
  const getUrl = async () => {
    if (!isSignedIn(user)) throw new SessionChangedError('The session has changed');
    const { uri, tokens } = appConfig;
    const signedUrl = await rejectIfSessionChanged(
      getUploadObjectSignedUrl(uri, tokens.auth.current, variables, defaultHeaders()),
    );
    if (!signedUrl) throw new Error('The response contains no upload URL');
    name = signedUrl.file_name;
    return signedUrl.url;
  };
  try {
    await send(getUrl, path, fileType.contentType);
  } catch (error) {
    // Photos may have to wait for their turn for minutes.
    if (error instanceof SessionChangedError && isWanted) {
      await waitUntilSignedIn(user);
      return isWanted() ? backgroundUpload(file) : undefined;
    }
    if (!uploads.notifies() && isSignedIn(user) && isWanted?.() !== false) {
      toast({ type: 'error', body: strings('upload_error') });
    }
    throw error;
  }
  return name;
}

/** Cancels an upload or forgets a finished one. After that, the same file can be uploaded again. */
export async function cancelBackgroundUpload(path: string) {
  const id = getUploadState(path)?.uploadId;
  if (id === undefined) return;
  uploads.cancel(id);
  appStore.dispatch(removeBackgroundUpload({ fileUrl: path }));
}

export function useBackgroundUpload() {
  const uploadStates = useAppSelector((state) => state.general.backgroundUploads);
  const backgroundProgress = (path: string) => uploadStates[path]?.progress ?? 0;
  return { backgroundUpload, backgroundProgress, cancelBackgroundUpload };
}
