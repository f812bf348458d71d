import { fetchBlob } from './blobUrl';

export const readBytes = async (path: string): Promise<Uint8Array<ArrayBuffer>> =>
  new Uint8Array(await (await fetchBlob(path)).arrayBuffer());

// Returns the URL unchanged: browsers can show documents without downloading them first.
export const downloadDocument = async (url: string): Promise<string> => url;
export async function deleteDownloadedDocuments() {}
export async function deleteCachedMedia() {}
