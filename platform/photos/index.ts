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

export type { Album, AlbumItem, MediaKind, PickedImage, PictureOptions, RecordedVideo } from './types';

const degrees = (value: unknown) => (Number.isFinite(Number(value ?? Number.NaN)) ? Number(value) : null);

async function toPickedImage(asset: ImagePickerAsset, box?: PictureOptions): Promise<PickedImage> {
  const { exif, width, height, uri, mimeType = 'image/jpeg' } = asset;
  return {
    path: box ? await resizeImage({ path: uri, ...box, fit: 'contain' }) : uri,
    mime: box ? 'image/jpeg' : mimeType,
    width,
    height,
    latitude: degrees(exif?.GPSLatitude),
    longitude: degrees(exif?.GPSLongitude),
  };
}

const withCrop = ({ width, height }: PictureOptions): ImagePickerOptions => ({
  allowsEditing: true,
  aspect: [width, height],
});

// MediaStore's own names; the library knows extensions only.
const mimeTypes: Record<string, string> = {
  png: 'image/png',
  webp: 'image/webp',
  heic: 'image/heic',
};

// The library puts the path behind the scheme as it is: a "%" or a "#" in a name would lead elsewhere.
const addressOf = (uri: string) => encodeURI(uri).replace(/[?#]/g, encodeURIComponent);

function toAlbumItem({ mediaType, uri, width, height, duration }: Asset): AlbumItem {
  // On older phones a file's name may lack it; its path never does.
  const extension = uri.split('.').pop()?.toLowerCase() ?? '';
  const isVideo = mediaType === 'video';
  return {
    type: isVideo ? `video/${extension}` : (mimeTypes[extension] ?? 'image/jpeg'),
    image: { uri: addressOf(uri), width, height, playableDuration: isVideo ? duration : null },
  };
}

async function readAlbum(album: string, kind: MediaKind, first: number) {
  const { assets, totalCount } = await getAssetsAsync({
    album,
    mediaType: kind,
    first,
    // The newest first; a picture that was received has no time of its taking.
    sortBy: 'modificationTime',
  });
  return { items: assets.map(toAlbumItem), count: totalCount };
}

export const photos: Photos = {
  usesFileDialog: false,
  async pick({ multiple = false, ...box }) {
    // The system crops one photo at a time.
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'images',
      exif: true,
      ...(multiple ? { allowsMultipleSelection: true } : withCrop(box)),
    });
    return Promise.all((assets ?? []).map((asset) => toPickedImage(asset, box)));
  },
  async capture(box) {
    const { assets } = await launchCameraAsync({
      mediaTypes: 'images',
      exif: true,
      ...(box?.crop && withCrop(box)),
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
  writtenByCamera() {
    const folder = new Directory(Paths.cache, 'ImagePicker');
    // The camera's file is there, and empty, before the photo.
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
