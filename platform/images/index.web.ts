import { addressOf, blobOf } from '@/platform/files/fileAddress';
import { fittedSize } from './size';
import type { ResizeOptions } from './types';

export async function resizeImage({ path, quality = 0.9, fit, ...box }: ResizeOptions): Promise<string> {
  const original = await createImageBitmap(await blobOf(path));
  const canvas = document.createElement('canvas');
  Object.assign(canvas, fittedSize(original, box, fit));
  canvas.getContext('2d')?.drawImage(original, 0, 0, canvas.width, canvas.height);
  original.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!blob) throw new Error('The picture could not be resized');
  return addressOf(blob, 'image.jpg');
}
