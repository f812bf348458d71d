const kinds = {
  'image/jpeg': { contentType: 'image/jpeg', extension: 'jpg', graphqlType: 'image' },
  'image/png': { contentType: 'image/png', extension: 'png', graphqlType: 'image' },
  'video/mp4': { contentType: 'video/mp4', extension: 'mp4', graphqlType: 'video' },
  'application/pdf': { contentType: 'application/pdf', extension: 'pdf', graphqlType: 'pdf' },
} as const;

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
};

export type FileInfo = (typeof kinds)[keyof typeof kinds];

/** What the server takes as an upload; nothing for any other kind of file. */
export function getFileInfo(name: string, mime?: string | null): FileInfo | undefined {
  const extension = name.split('.').pop()?.toLowerCase() ?? '';
  const type = mime || types[extension];
  return type && Object.hasOwn(kinds, type) ? kinds[type as keyof typeof kinds] : undefined;
}
