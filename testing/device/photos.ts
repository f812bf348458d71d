import { Directory, File, Paths } from 'expo-file-system';
import { askForAll } from './permissions';

// Few tests have pictures to read.
const read = async (bytes: Uint8Array) => (await import('sharp')).default(bytes);

interface Photo {
  id: string;
  filename: string;
  uri: string;
  width: number;
  height: number;
}

const gallery: Photo[] = [];
const album = () => ({ id: '1', title: 'Camera', assetCount: gallery.length });

/** Puts a photo where the phone's own camera leaves it. */
export async function addToGallery(filename: string, bytes: Uint8Array<ArrayBuffer>) {
  const folder = new Directory('file:///storage/emulated/0/DCIM/Camera');
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, filename);
  file.write(bytes);
  const { width, height } = await (await read(bytes)).metadata();
  // The bare path behind the scheme, no address.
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
    const picture = await read(source instanceof Picture ? source.bytes : await new File(source).bytes());
    const jpeg = picture.resize({ ...size, fit: 'fill' }).jpeg();
    const { data, info } = await jpeg.toBuffer({ resolveWithObject: true });
    return new Picture(new Uint8Array(data), info.width, info.height);
  }
}

const named = (...names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

Object.assign(modules, {
  ExpoMediaLibrary: {
    MediaType: named('audio', 'photo', 'video', 'unknown', 'all'),
    SortBy: named('default', 'creationTime', 'modificationTime', 'mediaType', 'width', 'height', 'duration'),
    getAlbumsAsync: async () => [album()],
    async getAssetsAsync(asked: { album: string; mediaType: string[]; first: number }) {
      const found = asked.album === album().id && asked.mediaType.includes('photo') ? gallery : [];
      return { assets: found.slice(0, asked.first), totalCount: found.length };
    },
  },
  ExpoMediaLibraryNext: {
    Query: class {},
    Asset: class {},
    Album: class {},
    requestPermissionsAsync: () => askForAll('READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO'),
  },
  ExpoImageManipulator: { manipulate: (source: string | Picture) => new Manipulation(source) },
});
