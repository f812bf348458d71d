export interface PickedImage {
  path: string;
  mime: string;
  width: number;
  height: number;
  /** Where it was taken, when the camera wrote that down. */
  latitude: number | null;
  longitude: number | null;
}

export interface RecordedVideo {
  path: string;
  mime: string;
  /** In milliseconds; 0 when unknown. */
  duration: number;
}

/** The box that the picture is cut and shrunk to. */
export interface PictureOptions {
  width: number;
  height: number;
  quality: number;
}

export type MediaKind = 'photo' | 'video';

export interface AlbumItem {
  type: string;
  /** `playableDuration`: seconds of a video. */
  image: { uri: string; width: number; height: number; playableDuration: number | null };
}

export interface Album {
  /** Several folders may have the same title. */
  id: string;
  title: string;
  count: number;
  thumbnail?: AlbumItem;
}

export interface Photos {
  /** A browser's file dialog stands in for the albums and for the camera, and needs no permission. */
  usesFileDialog: boolean;
  /** Photos of the gallery, cropped by the user; none when the user backs out. */
  pick(options: PictureOptions & { multiple?: boolean }): Promise<PickedImage[]>;
  /**
   * A new photo of the system camera, as it was taken unless a box is given; null when the user
   * backs out.
   */
  capture(box?: PictureOptions & { crop?: boolean }): Promise<PickedImage | null>;
  recordVideo(): Promise<RecordedVideo | null>;
  /**
   * All that the system camera has left in the app's cache. When Android has ended the app meanwhile,
   * nobody hands over a photo: there is only a file more than before.
   */
  writtenByCamera(): string[];
  getAlbums(kind: MediaKind): Promise<Album[]>;
  getAlbumMedia(id: string, kind: MediaKind, count: number): Promise<AlbumItem[]>;
}
