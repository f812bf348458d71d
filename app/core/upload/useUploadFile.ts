import { useCallback, useState } from 'react';
import { strings } from '@/app/texts';
import { readBytes } from '@/platform/files';
import { toast } from '@/ui-kit';
import { appConfig } from '../config';
import { forThisLogin, withinLogin } from '../login';
import { defaultHeaders } from '../request';
import { type FileInfo, getFileInfo } from './fileInfo';
import { compressImage, MAX_IMAGE_SIDE_SIZE } from './images';
import { type SignedUrlOptions, uploadFile } from './uploadFile';

interface Chosen {
  path: string;
  folder: SignedUrlOptions['folder'];
}

async function send({ path, folder }: Chosen, kind: FileInfo) {
  const token = appConfig.tokens.auth.current;
  const isImage = kind.graphqlType === 'image';
  const buffer = await withinLogin(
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

export function useUploadFile() {
  const [isUploading, setIsUploading] = useState(false);

  const upload = useCallback(async (chosen: Chosen) => {
    const kind = getFileInfo(chosen.path);
    if (!kind) {
      toast({ type: 'error', body: strings('file_format_error') });
      return undefined;
    }
    setIsUploading(true);
    return forThisLogin(send(chosen, kind).finally(() => setIsUploading(false)));
  }, []);

  return { upload, isUploading };
}
