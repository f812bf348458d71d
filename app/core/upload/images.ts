import { readBytes } from '@/platform/files';
import { resizeImage } from '@/platform/images';

/** The side of the square that every uploaded picture covers. */
export const MAX_IMAGE_SIDE_SIZE = 1600;

interface Box {
  path: string;
  maxWidth: number;
  maxHeight: number;
}

export const compressImageToUri = ({ path, maxWidth, maxHeight }: Box) =>
  resizeImage({ path, width: maxWidth, height: maxHeight, quality: 0.9, keepMetadata: true });

export const compressImage = async (box: Box) => readBytes(await compressImageToUri(box));
