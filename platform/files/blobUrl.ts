/** Returns a URL for the blob. The URL ends with the file name, so that it shows the type of the file. */
export function createFileUrl(blob: Blob, name = blob instanceof File ? blob.name : 'file') {
  return `${URL.createObjectURL(blob)}#${encodeURIComponent(name)}`;
}

export const fetchBlob = async (path: string) => (await fetch(path)).blob();
