import { addressOf, blobOf } from '@/platform/files/fileAddress';
import { HEAD_LENGTH, withMetadata } from './metadata';
import { fittedSize } from './size';
import type { ResizeOptions } from './types';
import { UnreadablePicture } from './unreadable';

export { UnreadablePicture } from './unreadable';

const bytesOf = async (blob: Blob) => new Uint8Array(await blob.arrayBuffer());

export async function resizeImage(options: ResizeOptions): Promise<string> {
  const { path, quality = 0.9, fit, keepMetadata, ...box } = options;
  const file = await blobOf(path);
  const original = await createImageBitmap(file).catch((cause) => {
    throw new UnreadablePicture('The picture cannot be read', { cause });
  });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, fittedSize(original, box, fit));
  canvas.getContext('2d')?.drawImage(original, 0, 0, canvas.width, canvas.height);
  original.close();
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!jpeg) throw new Error('The picture could not be resized');
  if (!keepMetadata) return addressOf(jpeg, 'image.jpg');
  const whole = withMetadata(await bytesOf(jpeg), await bytesOf(file.slice(0, HEAD_LENGTH)));
  return addressOf(new Blob([whole], { type: jpeg.type }), 'image.jpg');
}
