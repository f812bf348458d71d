import { Directory, File, Paths } from 'expo-file-system';
import { requestSimulatedExpoPermissions } from './permissions';

// Loads `sharp` only when needed, because few tests read images.
const readImage = async (bytes: Uint8Array) => (await import('sharp')).default(bytes);

interface Photo {
  id: string;
  filename: string;
  uri: string;
  width: number;
  height: number;
}

const gallery: Photo[] = [];
const getAlbum = () => ({ id: '1', title: 'Camera', assetCount: gallery.length });

/** Adds a photo to the gallery, in the folder of the phone's camera app. */
export async function addPhotoToFakeGallery(filename: string, bytes: Uint8Array<ArrayBuffer>) {
  const folder = new Directory('file:///storage/emulated/0/DCIM/Camera');
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, filename);
  file.write(bytes);
  const { width, height } = await (await readImage(bytes)).metadata();
  // `file.uri` is encoded. Decode it, because Android's media library returns unencoded URLs.
  const uri = decodeURIComponent(file.uri);
  gallery.push({ id: String(gallery.length + 1), filename, uri, width, height });
}

const { modules, SharedObject } = globalThis.expo;

interface Size {
  width?: number;
  height?: number;
}

class Picture extends SharedObject {
  constructor(
    readonly bytes: Uint8Array<ArrayBuffer>,
    readonly width: number,
    readonly height: number,
  ) {
    super();
  }

  async saveAsync() {
    const file = new File(Paths.cache, `${Date.now()}-${this.width}.jpg`);
    file.write(this.bytes);
    return { uri: file.uri, width: this.width, height: this.height };
  }
}

class Manipulation extends SharedObject {
  private size: Size = {};

  constructor(private readonly source: string | Picture) {
    super();
  }

  resize(size: Size) {
    this.size = size;
    return this;
  }

  async renderAsync() {
    const { source, size } = this;
    const picture = await readImage(
      source instanceof Picture ? source.bytes : await new File(source).bytes(),
    );
    const jpeg = picture.resize({ ...size, fit: 'fill' }).jpeg();
    const { data, info } = await jpeg.toBuffer({ resolveWithObject: true });
    return new Picture(new Uint8Array(data), info.width, info.height);
  }
}

const toNameMap = (...names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

Object.assign(modules, {
  ExpoMediaLibrary: {
    MediaType: toNameMap('audio', 'photo', 'video', 'unknown', 'all'),
    SortBy: toNameMap(
      'default',
      'creationTime',
      'modificationTime',
      'mediaType',
      'width',
      'height',
      'duration',
    ),
    getAlbumsAsync: async () => [getAlbum()],
    async getAssetsAsync(options: { album: string; mediaType: string[]; first: number }) {
      const photos = options.album === getAlbum().id && options.mediaType.includes('photo') ? gallery : [];
      return { assets: photos.slice(0, options.first), totalCount: photos.length };
    },
  },
  ExpoMediaLibraryNext: {
    Query: class {},
    Asset: class {},
    Album: class {},
    requestPermissionsAsync: () => requestSimulatedExpoPermissions('READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO'),
  },
  ExpoImageManipulator: { manipulate: (source: string | Picture) => new Manipulation(source) },
});
