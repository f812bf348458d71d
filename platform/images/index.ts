import { requireOptionalNativeModule } from 'expo';
import { File, FileMode } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { toFileUri } from '@/platform/files/fileUri';
import { EXIF_SEARCH_LENGTH, withOriginalExif } from './metadata';
import { shrinkToFit } from './size';
import type { ResizeOptions } from './types';
import { UnreadablePicture } from './unreadable';

export { UnreadablePicture } from './unreadable';

interface NativeImages {
  /** Returns a copy on a white background, or the image itself if it has no transparency. */
  putOnWhite(image: ImageRef): Promise<ImageRef>;
}

const native = requireOptionalNativeModule<NativeImages>('TarvikImages');

async function copyMetadata(originalPath: string, resizedPath: string) {
  // Open the photo read-only, because the app may not write to files in the gallery.
  const original = new File(toFileUri(originalPath)).open(FileMode.ReadOnly);
  const originalHead = original.readBytes(EXIF_SEARCH_LENGTH);
  original.close();
  const resized = new File(resizedPath);
  resized.write(withOriginalExif(await resized.bytes(), originalHead));
}

/** Saves a resized copy of an image as JPEG, and returns its path. */
export async function resizeImage(options: ResizeOptions): Promise<string> {
  const { path, quality = 0.9, fit, keepMetadata, ...box } = options;
  // Native objects that must be released, because each of them keeps a whole bitmap in memory.
  const toRelease = new Set<{ release(): void }>();
  const releaseLater = <Native extends { release(): void }>(native: Native) => {
    toRelease.add(native);
    return native;
  };
  try {
    const original = await releaseLater(ImageManipulator.manipulate(path))
      .renderAsync()
      .then(releaseLater, (cause) => {
        throw new UnreadablePicture('The picture cannot be read', { cause });
      });
    // JPEG has no transparency: without a background, a logo's transparent parts would turn black.
    const isOpaque = !native || !/\.(gif|png|webp)$/i.test(path);
    const opaque = isOpaque ? original : releaseLater(await native.putOnWhite(original));
    const resizing = releaseLater(ImageManipulator.manipulate(opaque)).resize(
      shrinkToFit(original, box, fit),
    );
    const resized = releaseLater(await resizing.renderAsync());
    const { uri } = await resized.saveAsync({ compress: quality, format: SaveFormat.JPEG });
    if (keepMetadata) await copyMetadata(path, uri);
    return uri;
  } finally {
    for (const native of toRelease) native.release();
  }
}
