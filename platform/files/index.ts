import { Directory, File, Paths } from 'expo-file-system';
import { sha256 } from '@/platform/crypto';
import { fileUri } from './fileUri';

// Every file of the app's is known by its address; what a picker, the camera or the
// recorder gives can be read here.

export const readBytes = (path: string): Promise<Uint8Array<ArrayBuffer>> => new File(fileUri(path)).bytes();

const documents = () => new Directory(Paths.cache, 'documents');

/** Answers the address of a copy on the device. */
export async function downloadDocument(address: string): Promise<string> {
  if (!/^https?:/i.test(address)) return address;
  const folder = documents();
  folder.create({ idempotent: true });
  const target = new File(folder, `${sha256(address)}.pdf`);
  return (await File.downloadFileAsync(address, target, { idempotent: true })).uri;
}

/** Contracts and deeds are among the copies. */
export async function deleteDocuments() {
  const folder = documents();
  if (folder.exists) folder.delete();
}

// The packages with these names copy every chosen, recorded, or resized file into the cache.
const MEDIA_FOLDERS = ['Audio', 'Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker'];

/** Android itself clears the cache only when the device's storage is nearly full. */
export async function deleteCachedMedia() {
  for (const name of MEDIA_FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
