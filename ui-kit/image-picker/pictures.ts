import { pickDocument } from '@/platform/documents';
import { resizeImage } from '@/platform/images';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { assertPermissionGranted } from '../handle';

export interface PictureSize {
  width: number;
  height: number;
}

const CAMERA = 'android.permission.CAMERA';

/** False in browsers, where users pick a picture in a file dialog instead of an album. */
export const hasAlbums = !photos.usesFileDialog;

export async function takePicture(maxSize: PictureSize): Promise<string | undefined> {
  // Doesn't open the camera after a denied permission. The camera would ask again, and Android treats a
  // second denial as final.
  if (hasAlbums) assertPermissionGranted(CAMERA, await permissions.request(CAMERA));
  const picture = await photos.capture({ ...maxSize, quality: 0.9 });
  return picture?.path;
}

export async function pickPictureFile(): Promise<string | undefined> {
  return (await pickDocument('image/*'))?.path;
}

export async function pickPdf(): Promise<{ path: string; name: string } | undefined> {
  const file = await pickDocument('application/pdf');
  if (!file?.path) return undefined;
  return { path: file.path.replace(/^file:\/*/, 'file:///'), name: file.name };
}

export function resizeImageToFit(path: string, maxSize: PictureSize): Promise<string> {
  return resizeImage({ path, ...maxSize, quality: 0.9, fit: 'contain' });
}
