import { readBytes } from '@/platform/files';
import { resizeImage } from '@/platform/images';

/** Uploaded photos are scaled down until the shorter side has this many pixels. */
export const MAX_IMAGE_SIDE_SIZE = 1600;

interface ImageSize {
  path: string;
  maxWidth: number;
  maxHeight: number;
}

export const compressImageToUri = ({ path, maxWidth, maxHeight }: ImageSize) =>
  resizeImage({ path, width: maxWidth, height: maxHeight, quality: 0.9, keepMetadata: true });

export const compressImage = async (imageSize: ImageSize) => readBytes(await compressImageToUri(imageSize));
