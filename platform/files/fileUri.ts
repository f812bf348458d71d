/** Android's files are also named by their bare path. */
export const fileUri = (path: string) => (path.startsWith('/') ? `file://${path}` : path);
