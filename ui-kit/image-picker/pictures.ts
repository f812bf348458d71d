import { pickDocument } from '@/platform/documents';
import { resizeImage } from '@/platform/images';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { checkPermission } from '../handle';

export interface PictureBox {
  width: number;
  height: number;
}

const CAMERA = 'android.permission.CAMERA';

/** A browser has no albums to show; its own file chooser stands in for them. */
export const hasAlbums = !photos.usesFileDialog;

export async function takePicture(box: PictureBox): Promise<string | undefined> {
  // A refused camera is not opened: it would ask once more, and Android takes a second refusal for good.
  if (hasAlbums) checkPermission(CAMERA, await permissions.request(CAMERA));
  const picture = await photos.capture({ ...box, quality: 0.9 });
  return picture?.path;
}

export async function choosePictureFile(): Promise<string | undefined> {
  return (await pickDocument('image/*'))?.path;
}

export async function choosePdf(): Promise<{ path: string; name: string } | undefined> {
  const file = await pickDocument('application/pdf');
  if (!file?.path) return undefined;
  return { path: file.path.replace(/^file:\/*/, 'file:///'), name: file.name };
}

export function fitPicture(path: string, box: PictureBox): Promise<string> {
  return resizeImage({ path, ...box, quality: 0.9, fit: 'contain' });
}
