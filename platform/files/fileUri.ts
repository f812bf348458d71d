/** Adds `file://` to a plain Android path. Returns other paths unchanged. */
export const toFileUri = (path: string) => (path.startsWith('/') ? `file://${path}` : path);
