import { useCallback, useState } from 'react';
import { readBytes } from '@/platform/files';
import { appConfig } from '../config';
import { defaultHeaders } from '../request';
import { rejectIfSessionChanged, resolveOnSessionChange } from '../session';
import { type FileInfo, getFileInfo } from './fileInfo';
import { compressImage, MAX_IMAGE_SIDE_SIZE } from './images';
import { handleUnreadableImage, showUnsupportedFileToast } from './unsupportedFile';
import { type SignedUrlOptions, uploadFile } from './uploadFile';

export interface ChosenFile {
  path: string;
  folder: SignedUrlOptions['folder'];
}

async function uploadChosenFile({ path, folder }: ChosenFile, fileInfo: FileInfo) {
  const token = appConfig.tokens.auth.current;
  const isImage = fileInfo.graphqlType === 'image';
  const buffer = await rejectIfSessionChanged(
    isImage
      ? compressImage({ path, maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE })
      : readBytes(path),
  );
  const { fileName } = await uploadFile({
    url: appConfig.uri,
    token,
    file: { type: isImage ? 'image/jpeg' : fileInfo.contentType, buffer },
    getSignedUrlOptions: {
      folder,
      file_extension: isImage ? 'jpg' : fileInfo.extension,
      file_type: fileInfo.graphqlType,
    },
    headers: defaultHeaders(),
  });
  return fileName;
}

/**
 * Returns `upload`, which resolves to the name of the stored file. If the file type isn't supported or the
 * picture can't be read, `upload` shows a message and resolves to `undefined`. It also resolves to
 * `undefined` if the user signs out or the session expires during the upload.
 */
export function useUploadFile() {
  const [isUploading, setIsUploading] = useState(false);

  const upload = useCallback(async (file: ChosenFile) => {
    const fileInfo = getFileInfo(file.path);
    if (!fileInfo) {
      showUnsupportedFileToast();
      return undefined;
    }
    setIsUploading(true);
    const uploading = uploadChosenFile(file, fileInfo).catch(handleUnreadableImage);
    return resolveOnSessionChange(uploading).finally(() => setIsUploading(false));
  }, []);

  return { upload, isUploading };
}
