import { createFileUrl, fetchBlob } from '@/platform/files/blobUrl';
import { EXIF_SEARCH_LENGTH, withOriginalExif } from './metadata';
import { shrinkToFit } from './size';
import type { ResizeOptions } from './types';
import { UnreadablePicture } from './unreadable';

export { UnreadablePicture } from './unreadable';

const readBytes = async (blob: Blob) => new Uint8Array(await blob.arrayBuffer());

export async function resizeImage(options: ResizeOptions): Promise<string> {
  const { path, quality = 0.9, fit, keepMetadata, ...box } = options;
  const file = await fetchBlob(path);
  const original = await createImageBitmap(file).catch((cause) => {
    throw new UnreadablePicture('The picture cannot be read', { cause });
  });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, shrinkToFit(original, box, fit));
  const brush = canvas.getContext('2d');
  if (brush) {
    // JPEG has no transparency: without a background, a logo's transparent parts would turn black.
    brush.fillStyle = '#fff';
    brush.fillRect(0, 0, canvas.width, canvas.height);
    brush.drawImage(original, 0, 0, canvas.width, canvas.height);
  }
  original.close();
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!jpeg) throw new Error('The picture could not be resized');
  if (!keepMetadata) return createFileUrl(jpeg, 'image.jpg');
  const jpegWithExif = withOriginalExif(
    await readBytes(jpeg),
    await readBytes(file.slice(0, EXIF_SEARCH_LENGTH)),
  );
  return createFileUrl(new Blob([jpegWithExif], { type: jpeg.type }), 'image.jpg');
}
