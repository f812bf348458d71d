import { useCallback, useState } from 'react';
import { strings } from '@/app/texts';
import { readBytes } from '@/platform/files';
import { toast } from '@/ui-kit';
import { appConfig } from '../config';
import { defaultHeaders } from '../request';
import { getFileInfo } from './fileInfo';
import { compressImage, MAX_IMAGE_SIDE_SIZE } from './images';
import { type SignedUrlOptions, uploadFile } from './uploadFile';

export function useUploadFile() {
  const [isUploading, setIsUploading] = useState(false);

  const upload = useCallback(
    async ({ path, folder }: { path: string; folder: SignedUrlOptions['folder'] }) => {
      const kind = getFileInfo(path);
      if (!kind) {
        toast({ type: 'error', body: strings('file_format_error') });
        return undefined;
      }
      setIsUploading(true);
      try {
        const isImage = kind.graphqlType === 'image';
        const buffer = isImage
          ? await compressImage({ path, maxWidth: MAX_IMAGE_SIDE_SIZE, maxHeight: MAX_IMAGE_SIDE_SIZE })
          : await readBytes(path);
        const { fileName } = await uploadFile({
          url: appConfig.uri,
          token: appConfig.tokens.auth.current,
          file: { type: isImage ? 'image/jpeg' : kind.contentType, buffer },
          getSignedUrlOptions: {
            folder,
            file_extension: isImage ? 'jpg' : kind.extension,
            file_type: kind.graphqlType,
          },
          headers: defaultHeaders(),
        });
        return fileName;
      } finally {
        setIsUploading(false);
      }
    },
    [],
  );

  return { upload, isUploading };
}
