import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { fittedSize } from './size';
import type { ResizeOptions } from './types';

// Answers the address of a new JPEG, without the original's metadata.
export async function resizeImage({ path, quality = 0.9, fit, ...box }: ResizeOptions): Promise<string> {
  const original = await ImageManipulator.manipulate(path).renderAsync();
  const resized = await ImageManipulator.manipulate(original)
    .resize(fittedSize(original, box, fit))
    .renderAsync();
  const { uri } = await resized.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  original.release();
  resized.release();
  return uri;
}
