import { File, FileMode } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { fileUri } from '@/platform/files/fileUri';
import { HEAD_LENGTH, withMetadata } from './metadata';
import { fittedSize } from './size';
import type { ResizeOptions } from './types';
import { UnreadablePicture } from './unreadable';

export { UnreadablePicture } from './unreadable';

async function copyMetadata(from: string, to: string) {
  // A picture of the gallery may be read only, and opens in no other way.
  const original = new File(fileUri(from)).open(FileMode.ReadOnly);
  const head = original.readBytes(HEAD_LENGTH);
  original.close();
  const resized = new File(to);
  resized.write(withMetadata(await resized.bytes(), head));
}

/** Answers the address of a new JPEG. */
export async function resizeImage(options: ResizeOptions): Promise<string> {
  const { path, quality = 0.9, fit, keepMetadata, ...box } = options;
  // Each native object holds a whole bitmap until it is released.
  const toRelease: { release(): void }[] = [];
  const releaseLater = <Native extends { release(): void }>(native: Native) => {
    toRelease.push(native);
    return native;
  };
  try {
    const original = await releaseLater(ImageManipulator.manipulate(path))
      .renderAsync()
      .then(releaseLater, (cause) => {
        throw new UnreadablePicture('The picture cannot be read', { cause });
      });
    const resizing = releaseLater(ImageManipulator.manipulate(original)).resize(
      fittedSize(original, box, fit),
    );
    const resized = releaseLater(await resizing.renderAsync());
    const { uri } = await resized.saveAsync({ compress: quality, format: SaveFormat.JPEG });
    if (keepMetadata) await copyMetadata(path, uri);
    return uri;
  } finally {
    for (const native of toRelease) native.release();
  }
}
