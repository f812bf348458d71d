/**
 * A browser's files are blobs without a name. Their name follows the address as a fragment, which
 * reading ignores, so that a path tells its type as on Android.
 */
export function addressOf(blob: Blob, name = blob instanceof File ? blob.name : 'file') {
  return `${URL.createObjectURL(blob)}#${encodeURIComponent(name)}`;
}

export const blobOf = async (path: string) => (await fetch(path)).blob();
