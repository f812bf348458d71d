import { getExpiredUserId } from '@/app/core/session';
import { type ChosenFile, useUploadFile } from '@/app/core/upload';
import { waitUntilSignedIn } from '@/app/state';

/**
 * Like `useUploadFile`, for a file in a form. If the session expires during the upload, the form stays open, and
 * the upload starts again when the same user signs in. `isFormOpen` returns false after the user has left the
 * form: the file is no longer needed then.
 */
export function useUploadFormFile(isFormOpen: () => boolean) {
  const { upload: uploadNow, isUploading } = useUploadFile();

  async function upload(file: ChosenFile): Promise<string | undefined> {
    // The session may have expired while the user was choosing the file.
    const fileName = getExpiredUserId() ? undefined : await uploadNow(file);
    const expiredUserId = getExpiredUserId();
    if (fileName || !expiredUserId) return fileName;
    await waitUntilSignedIn(expiredUserId);
    return isFormOpen() ? upload(file) : undefined;
  }

  return { upload, isUploading };
}
