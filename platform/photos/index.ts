import { Directory, File, Paths } from 'expo-file-system';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { type Asset, getAlbumsAsync, getAssetsAsync } from 'expo-media-library/legacy';
import { resizeImage } from '@/platform/images';
import type { AlbumItem, MediaKind, Photos, PickedImage, PictureOptions } from './types';

export type { Album, AlbumItem, MediaKind, PickedImage } from './types';

const toDegrees = (value: unknown) => (Number.isFinite(Number(value ?? Number.NaN)) ? Number(value) : null);

async function toPickedImage(asset: ImagePickerAsset, box?: PictureOptions): Promise<PickedImage> {
  const { exif, width, height, uri, mimeType = 'image/jpeg' } = asset;
  return {
    path: box ? await resizeImage({ path: uri, ...box, fit: 'contain' }) : uri,
    mime: box ? 'image/jpeg' : mimeType,
    width,
    height,
    latitude: toDegrees(exif?.GPSLatitude),
    longitude: toDegrees(exif?.GPSLongitude),
  };
}

const getCropOptions = ({ width, height }: PictureOptions): ImagePickerOptions => ({
  allowsEditing: true,
  aspect: [width, height],
});

// MIME types by file extension. The media library doesn't return them.
const mimeTypes: Record<string, string> = {
  png: 'image/png',
  webp: 'image/webp',
  heic: 'image/heic',
};

// Encodes special characters: the media library doesn't, so file names with "%" or "#" would break the URL.
const encodeFileUri = (uri: string) => encodeURI(uri).replace(/[?#]/g, encodeURIComponent);

function toAlbumItem({ mediaType, uri, width, height, duration }: Asset): AlbumItem {
  // Take the extension from the URL, because the file name may lack it on older phones.
  const extension = uri.split('.').pop()?.toLowerCase() ?? '';
  const isVideo = mediaType === 'video';
  return {
    type: isVideo ? `video/${extension}` : (mimeTypes[extension] ?? 'image/jpeg'),
    image: { uri: encodeFileUri(uri), width, height, playableDuration: isVideo ? duration : null },
  };
}

async function readAlbum(album: string, kind: MediaKind, first: number) {
  const { assets, totalCount } = await getAssetsAsync({
    album,
    mediaType: kind,
    first,
    // Sort the newest first. Don't use the creation time, which images received from others lack.
    sortBy: 'modificationTime',
  });
  return { items: assets.map(toAlbumItem), count: totalCount };
}

export const photos: Photos = {
  usesFileDialog: false,
  async pick({ multiple = false, ...box }) {
    // Crop only single photos: Android can't crop several at once.
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'images',
      exif: true,
      ...(multiple ? { allowsMultipleSelection: true } : getCropOptions(box)),
    });
    return Promise.all((assets ?? []).map((asset) => toPickedImage(asset, box)));
  },
  async capture(box) {
    const { assets } = await launchCameraAsync({
      mediaTypes: 'images',
      exif: true,
      ...(box?.crop && getCropOptions(box)),
    });
    return assets?.[0] ? toPickedImage(assets[0], box) : null;
  },
  async recordVideo() {
    const { assets } = await launchCameraAsync({ mediaTypes: 'videos' });
    const video = assets?.[0];
    return video
      ? { path: video.uri, mime: video.mimeType ?? 'video/mp4', duration: video.duration ?? 0 }
      : null;
  },
  getCachedCameraFiles() {
    const folder = new Directory(Paths.cache, 'ImagePicker');
    // Skip empty files: Android's camera app creates the file before the photo is taken.
    const files = folder.exists ? folder.list().filter((entry) => entry instanceof File && entry.size) : [];
    return files.map(({ uri }) => uri);
  },
  async getAlbums(kind) {
    const albums = await Promise.all(
      (await getAlbumsAsync()).map(async ({ id, title }) => {
        const { items, count } = await readAlbum(id, kind, 1);
        return { id, title, count, thumbnail: items[0] };
      }),
    );
    return albums.filter(({ count }) => count > 0);
  },
  getAlbumMedia: async (id, kind, count) => (await readAlbum(id, kind, count)).items,
};
