export interface PickedImage {
  path: string;
  mime: string;
  width: number;
  height: number;
  /** Where the photo was taken, or null if the photo doesn't contain its location. */
  latitude: number | null;
  longitude: number | null;
}

export interface RecordedVideo {
  path: string;
  mime: string;
  /** In milliseconds, or 0 if unknown. */
  duration: number;
}

/** Maximum size and JPEG quality of a photo. If the user crops it, the size also sets the aspect ratio. */
export interface PictureOptions {
  width: number;
  height: number;
  quality: number;
}

export type MediaKind = 'photo' | 'video';

export interface AlbumItem {
  type: string;
  /** `playableDuration` is the length of a video in seconds, and null for photos. */
  image: { uri: string; width: number; height: number; playableDuration: number | null };
}

export interface Album {
  /** Identifies the album, because several albums may have the same title. */
  id: string;
  title: string;
  count: number;
  thumbnail?: AlbumItem;
}

export interface Photos {
  /** True in browsers, where a file dialog replaces the albums and the camera, and needs no permission. */
  usesFileDialog: boolean;
  /** Lets the user choose photos, and on Android crop a single photo. Returns none if the user cancels. */
  pick(options: PictureOptions & { multiple?: boolean }): Promise<PickedImage[]>;
  /** Takes a photo with the system camera, shrunk to `box` if given. Returns null if the user cancels. */
  capture(box?: PictureOptions & { crop?: boolean }): Promise<PickedImage | null>;
  recordVideo(): Promise<RecordedVideo | null>;
  /**
   * Returns all photo files that the system camera has saved in the app's cache. If Android ended the app
   * while the camera was open, this is the only way to find the new photo.
   */
  getCachedCameraFiles(): string[];
  getAlbums(kind: MediaKind): Promise<Album[]>;
  getAlbumMedia(id: string, kind: MediaKind, count: number): Promise<AlbumItem[]>;
}
