import { createFileUrl } from '@/platform/files/blobUrl';
import { chooseFiles } from '@/platform/files/chooseFiles';
import { readVideoInfo } from '@/platform/files/media';
import { resizeImage, UnreadablePicture } from '@/platform/images';
import type { AlbumItem, Photos, PickedImage, PictureOptions } from './types';

export type { Album, AlbumItem, MediaKind, PickedImage } from './types';

async function readPosition(file: File) {
  if (file.type !== 'image/jpeg') return undefined;
  return import('exifr').then(({ gps }) => gps(file)).catch(() => undefined);
}

async function readSize(file: File) {
  const bitmap = await createImageBitmap(file).catch((cause) => {
    throw new UnreadablePicture('The picture cannot be read', { cause });
  });
  const { width, height } = bitmap;
  bitmap.close();
  return { width, height };
}

async function toPickedImage(file: File, box?: PictureOptions): Promise<PickedImage> {
  const position = await readPosition(file);
  const original = createFileUrl(file);
  return {
    path: box ? await resizeImage({ path: original, ...box, fit: 'contain' }) : original,
    mime: box ? 'image/jpeg' : file.type,
    ...(await readSize(file)),
    latitude: position?.latitude ?? null,
    longitude: position?.longitude ?? null,
  };
}

async function toAlbumItem(file: File): Promise<AlbumItem> {
  const uri = createFileUrl(file);
  if (!file.type.startsWith('video/')) {
    // Accept unreadable images here: the code that uses them reports the error.
    const size = await readSize(file).catch(() => ({ width: 0, height: 0 }));
    return { type: file.type, image: { uri, ...size, playableDuration: null } };
  }
  const { width, height, duration } = await readVideoInfo(uri);
  return { type: file.type, image: { uri, width, height, playableDuration: duration } };
}

export const photos: Photos = {
  usesFileDialog: true,
  async pick({ multiple = false, ...box }) {
    const files = await chooseFiles({ accept: 'image/*', multiple });
    return Promise.all(files.map((file) => toPickedImage(file, box)));
  },
  async capture(box) {
    const [file] = await chooseFiles({ accept: 'image/*', capture: true });
    return file ? toPickedImage(file, box) : null;
  },
  async recordVideo() {
    const [file] = await chooseFiles({ accept: 'video/*', capture: true });
    if (!file) return null;
    const path = createFileUrl(file);
    return { path, mime: file.type, duration: (await readVideoInfo(path)).duration * 1000 };
  },
  getCachedCameraFiles: () => [],
  // Returns no albums: a web page can access only files that the user chooses.
  getAlbums: async () => [],
  async getAlbumMedia(_id, kind) {
    const isVideo = kind === 'video';
    const files = await chooseFiles({ accept: isVideo ? 'video/*' : 'image/*', multiple: !isVideo });
    return Promise.all(files.map(toAlbumItem));
  },
};
