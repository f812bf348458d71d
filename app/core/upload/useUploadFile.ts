import { useCallback, useState } from 'react';
import { readBytes } from '@/platform/files';
import { appConfig } from '../config';
import { defaultHeaders } from '../request';
import { rejectOnSessionChange, settleOnSessionChange } from '../session';
import { type FileInfo, getFileInfo } from './fileInfo';
import { compressImage, MAX_IMAGE_SIDE_SIZE } from './images';
import { refuseFile, refuseUnreadable } from './refuseUnreadable';
import { type SignedUrlOptions, uploadFile } from './uploadFile';

interface Chosen {
  path: string;
  folder: SignedUrlOptions['folder'];
}

async function send({ path, folder }: Chosen, kind: FileInfo) {
  const token = appConfig.tokens.auth.current;
  const isImage = kind.graphqlType === 'image';
  const buffer = await rejectOnSessionChange(
    isImage
      ? compressImage({ path, maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE })
      : readBytes(path),
  );
  const { fileName } = await uploadFile({
    url: appConfig.uri,
    token,
    file: { type: isImage ? 'image/jpeg' : kind.contentType, buffer },
    getSignedUrlOptions: {
      folder,
      file_extension: isImage ? 'jpg' : kind.extension,
      file_type: kind.graphqlType,
    },
    headers: defaultHeaders(),
  });
  return fileName;
}

/**
 * `upload` gives nothing for a file that was refused, and the user has been told so. Nor when the
 * login ends meanwhile: the page may wait for its user to sign in again.
 */
export function useUploadFile() {
  const [isUploading, setIsUploading] = useState(false);

  const upload = useCallback(async (chosen: Chosen) => {
    const kind = getFileInfo(chosen.path);
    if (!kind) {
      refuseFile();
      return undefined;
    }
    setIsUploading(true);
    const sent = send(chosen, kind).catch(refuseUnreadable);
    return settleOnSessionChange(sent.finally(() => setIsUploading(false)));
  }, []);

  return { upload, isUploading };
}
