import { addressOf, blobOf } from './fileAddress';

export const readBytes = async (path: string): Promise<Uint8Array<ArrayBuffer>> =>
  new Uint8Array(await (await blobOf(path)).arrayBuffer());

export async function readBase64(path: string): Promise<string> {
  const reader = new FileReader();
  const done = new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = () => reject(reader.error);
  });
  reader.readAsDataURL(await blobOf(path));
  await done;
  const address = String(reader.result);
  return address.slice(address.indexOf(',') + 1);
}

export const getFileSize = async (path: string): Promise<number> => (await blobOf(path)).size;

export const writeFile = async (name: string, content: string | Uint8Array<ArrayBuffer>): Promise<string> =>
  addressOf(new Blob([content]), name);

export async function deleteFile(path: string) {
  URL.revokeObjectURL(path.replace(/#.*$/, ''));
}

// A browser shows them where they are.
export const downloadDocument = async (address: string): Promise<string> => address;
export async function deleteDocuments() {}
