import type { Document } from '@/contract/document';

export const GET_UPLOAD_OBJECT_SIGNED_URL = /* GraphQL */ `
query getUploadObjectSignedUrl($folder: BucketFolders!, $file_type: UploadFileTypes!, $file_extension: FileExtensions!, $options: UploadFileOptions) {
  User {
    getUploadObjectSignedUrl(folder: $folder, file_type: $file_type, file_extension: $file_extension, options: $options) {
      url
      file_name
    }
  }
}` as Document<'GET_UPLOAD_OBJECT_SIGNED_URL'>;
