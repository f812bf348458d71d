import { Directory, type DownloadTask, File, Paths } from 'expo-file-system';
import { sha256 } from '@/platform/crypto';
import { toFileUri } from './fileUri';

// Reads any file on the device, such as one from a picker, the camera, or the recorder.
export const readBytes = (path: string): Promise<Uint8Array<ArrayBuffer>> =>
  new File(toFileUri(path)).bytes();

const getDocumentsFolder = () => new Directory(Paths.cache, 'documents');
const runningDownloads = new Set<DownloadTask>();

/** Downloads a document and returns the URL of the copy on the device. Returns local URLs unchanged. */
export async function downloadDocument(url: string): Promise<string> {
  if (!/^https?:/i.test(url)) return url;
  const folder = getDocumentsFolder();
  folder.create({ idempotent: true });
  const target = new File(folder, `${sha256(url)}.pdf`);
  // Don't use `downloadFileAsync`: it blocks the thread that `fetch` needs too, so no other request gets a
  // response until the download ends. It also fails if the connection pauses for ten seconds.
  const task = File.createDownloadTask(url, target);
  runningDownloads.add(task);
  await task.downloadAsync().finally(() => runningDownloads.delete(task));
  return target.uri;
}

/** Deletes all downloaded documents, which may include private contracts and deeds. */
export async function deleteDownloadedDocuments() {
  // A running download would create the folder again.
  for (const task of runningDownloads) task.cancel();
  const folder = getDocumentsFolder();
  if (folder.exists) folder.delete();
}

// Folders in the cache where Expo packages store a copy of every chosen, recorded, or resized file.
const MEDIA_FOLDERS = ['Audio', 'Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker'];

/** Deletes copies of chosen, recorded, and resized files. Android keeps them until storage is nearly full. */
export async function deleteCachedMedia() {
  for (const name of MEDIA_FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
