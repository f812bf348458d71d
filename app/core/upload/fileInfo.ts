const infoByMimeType = {
  'image/jpeg': { contentType: 'image/jpeg', extension: 'jpg', graphqlType: 'image' },
  'image/png': { contentType: 'image/png', extension: 'png', graphqlType: 'image' },
  'video/mp4': { contentType: 'video/mp4', extension: 'mp4', graphqlType: 'video' },
  'application/pdf': { contentType: 'application/pdf', extension: 'pdf', graphqlType: 'pdf' },
} as const;

const mimeTypeByExtension: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
};

export type FileInfo = (typeof infoByMimeType)[keyof typeof infoByMimeType];

/** Returns how to upload the file, or `undefined` if the server doesn't accept this type of file. */
export function getFileInfo(fileName: string, mimeType?: string | null): FileInfo | undefined {
  const extension = fileName.split('.').pop()?.toLowerCase() ?? '';
  const type = mimeType || mimeTypeByExtension[extension];
  return type && Object.hasOwn(infoByMimeType, type)
    ? infoByMimeType[type as keyof typeof infoByMimeType]
    : undefined;
}
