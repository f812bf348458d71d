import { blobOf } from './fileAddress';

export const readBytes = async (path: string): Promise<Uint8Array<ArrayBuffer>> =>
  new Uint8Array(await (await blobOf(path)).arrayBuffer());

// A browser shows them where they are.
export const downloadDocument = async (address: string): Promise<string> => address;
export async function deleteDocuments() {}
export async function deleteCachedMedia() {}
